import packageRecord from '../../package.json';

export const { productName: applicationName, version } = packageRecord;
export const applicationId = 'com.petitionworks';
