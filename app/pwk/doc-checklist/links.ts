import { uscisSite, visaPages } from '../../common/outside-sites';

/** What each country's civil documents must look like. */
export const documentFinderPage = `${visaPages}/Visa-Reciprocity-and-Civil-Documents-by-Country.html`;

const documentFinderPageOf = (country: string) => documentFinderPage.replace('.html', `/${country}.html`);

/** Straight to the countries that most couples look for, by the names that their pages bear. */
export const documentFinderPages = {
  China: documentFinderPageOf('China'),
  Mexico: documentFinderPageOf('Mexico'),
  'Dominican Republic': documentFinderPageOf('DominicanRepublic'),
  Philippines: documentFinderPageOf('Philippines'),
  India: documentFinderPageOf('India'),
  Vietnam: documentFinderPageOf('VietNam'),
};

/** How documents are collected for the National Visa Center. */
export const collectDocumentsPage = `${visaPages}/immigrate/the-immigrant-visa-process/collect-and-submit-forms-and-documents-to-the-nvc/step-5-collect-supporting-documents.html`;

export const uscisPages = {
  workAuthorization: `${uscisSite}/i-765`,
  noticeTypes: `${uscisSite}/forms/all-forms/form-i-797-types-and-functions`,
  informationRequest: `${uscisSite}/foia`,
  residenceRequirementWaiver: `${uscisSite}/i-612`,
  replaceCertificate: `${uscisSite}/n-565`,
  replaceGreenCard: `${uscisSite}/green-card/after-we-grant-your-green-card/replace-your-green-card`,
};

export const governmentPages = {
  embassies: 'https://www.usembassy.gov/',
  i94: 'https://i94.cbp.dhs.gov/',
  informationRequest: 'https://www.foia.gov/',
  borderInformationOffice: 'https://www.cbp.gov/site-policy-notices/foia',
  exchangeVisitorHelp: 'https://www.ice.gov/sevis',
  vitalDocuments: 'https://www.usa.gov/replace-vital-documents',
  researchInstitutions: 'https://www.ecfr.gov/current/title-8/section-316.20',
  taxTranscriptForm: 'https://www.irs.gov/forms-pubs/about-form-4506-t',
  taxTranscriptOnline: 'https://www.irs.gov/individuals/get-transcript',
  taxReturnInstructions: 'https://www.irs.gov/instructions/i1040gi',
};
