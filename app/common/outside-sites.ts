/** Sites that the application links to. Every such link opens in the system browser. */
export const helpSite = 'https://help.petitionworks.example';
export const uscisSite = 'https://www.uscis.gov';
/** The blank of a form such as I-130. */
export const officialBlank = (form: string) =>
  `${uscisSite}/sites/default/files/document/forms/${form.toLowerCase()}.pdf`;
export const stateDepartmentVisaSite = 'https://travel.state.gov';
/** Keyboards for other alphabets. */
export const keyboardSite = 'https://www.lexilogos.com';

export const licenseAgreementPage = `${helpSite}/PetitionWorks-Marriage-Edition-EULA.html`;
export const privacyPolicyPage = `${helpSite}/privacy-policy.html`;
