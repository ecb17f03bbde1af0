/** Sites that the application links to. Every such link opens in the system browser. */
export const helpSite = 'https://help.petitionworks.example';
export const lawyerPage = `${helpSite}/info/lawyer-recommendation/`;
/** The software for the step after a conditional green card. */
export const removalOfConditionsPage = `${helpSite}/info/removal-of-conditions/`;
/** The help site leads on to a form such as I-130, to its instructions and to its page at USCIS. */
export const officialForm = (form: string) => `${helpSite}/s/${form.toLowerCase()}`;
export const officialInstructions = (form: string) => `${officialForm(form)}instr${form === 'I-944' ? '-pc' : ''}`;
export const officialFormPage = (form: string) => `${officialForm(form)}-home`;

export const uscisSite = 'https://www.uscis.gov';
export const greenCardProcedures = `${uscisSite}/green-card/green-card-processes-and-procedures`;
/** A form's empty PDF. */
export const officialBlank = (form: string) =>
  `${uscisSite}/sites/default/files/document/forms/${form.toLowerCase()}.pdf`;

export const stateDepartmentVisaSite = 'https://travel.state.gov';
export const visaPages = `${stateDepartmentVisaSite}/content/travel/en/us-visas`;

/** Keyboards for other alphabets. */
export const keyboardSite = 'https://www.lexilogos.com';

export const licenseAgreementPage = `${helpSite}/PetitionWorks-Marriage-Edition-EULA.html`;
export const privacyPolicyPage = `${helpSite}/privacy-policy.html`;
