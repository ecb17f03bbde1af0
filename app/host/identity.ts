import packageRecord from '../../package.json';

export const { productName: applicationName, version } = packageRecord;
export const developmentMark = ' (Development Build)';
export const applicationId = 'com.petitionworks';
