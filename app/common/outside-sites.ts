/** Sites that the application links to. Every such link opens in the system browser. */
export const helpSite = 'https://help.petitionworks.example';
export const uscisSite = 'https://www.uscis.gov';
export const stateDepartmentVisaSite = 'https://travel.state.gov';
/** Keyboards for other alphabets. */
export const keyboardSite = 'https://www.lexilogos.com';

export const licenseAgreementPage = `${helpSite}/PetitionWorks-Marriage-Edition-EULA.html`;
export const privacyPolicyPage = `${helpSite}/privacy-policy.html`;
