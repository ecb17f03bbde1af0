import { greenCardProcedures, stateDepartmentVisaSite, uscisSite, visaPages } from './outside-sites';

/** Every outside page that the texts link to, by its owner and by what is found there. Each stands here once. */

const visaProcess = `${visaPages}/immigrate/the-immigrant-visa-process`;
const nvcSteps = `${visaProcess}/collect-and-submit-forms-and-documents-to-the-nvc`;
const policyManual = `${uscisSite}/policy-manual`;
const afterGreenCard = `${uscisSite}/green-card/after-we-grant-your-green-card`;
const publishedFiles = `${uscisSite}/sites/default/files/document`;

export const uscisPages = {
  adjustmentInstructions: `${publishedFiles}/forms/i-485instr.pdf`,
  adjustmentMemorandum: `${publishedFiles}/memos/PM-602-0199-AdjustmentOfStatusAndDiscretion-20260521.pdf`,
  adjustmentMemorandumNews: `${uscisSite}/newsroom/news-releases/us-citizenship-and-immigration-services-will-grant-adjustment-of-status-only-in-extraordinary`,
  adjustmentOfStatus: `${greenCardProcedures}/adjustment-of-status`,
  adjustmentPage: `${uscisSite}/i-485`,
  affidavitOfSupport: `${greenCardProcedures}/affidavit-of-support`,
  afterGreenCard,
  allForms: `${uscisSite}/forms/all-forms`,
  /** Whom a time without lawful status does not keep from a green card. */
  barsToAdjustmentExceptions: `${policyManual}/volume-7-part-b-chapter-8`,
  appointments: 'https://my.uscis.gov/en/appointment',
  biometrics: `${uscisSite}/forms/filing-guidance/preparing-for-your-biometric-services-appointment`,
  bringingSpouses: `${uscisSite}/family/family-of-us-citizens/bringing-spouses-to-live-in-the-united-states-as-permanent-residents`,
  caseInquiry: 'https://egov.uscis.gov/e-request/',
  caseStatus: 'https://egov.uscis.gov/',
  changeOfAddress: `${uscisSite}/addresschange`,
  civilSurgeonFees: `${uscisSite}/greencard/medical-exam-find-a-doctor`,
  civilSurgeons: 'https://my.uscis.gov/findadoctor',
  concurrentFiling: `${uscisSite}/greencard/concurrent-filing-form-i-485`,
  consularProcessing: `${greenCardProcedures}/consular-processing`,
  contactCenter: `${uscisSite}/contactcenter`,
  /** The kinds of status that allow work, for employers. */
  employmentAuthorization: `${uscisSite}/working-in-the-united-states/information-for-employers-and-employees/employer-information/employment-authorization`,
  feeSchedule: `${uscisSite}/g-1055`,
  fieldOffices: `${uscisSite}/about-us/find-a-uscis-office/field-offices`,
  /** Where the package goes. */
  filingAddressesI130: `${uscisSite}/i-130-addresses`,
  filingAddressesI131: `${uscisSite}/i-131-addresses`,
  filingAddressesI485: `${uscisSite}/i-485-addresses`,
  filingCharts: `${greenCardProcedures}/visa-availability-priority-dates/adjustment-of-status-filing-charts-from-the-visa-bulletin`,
  filingFees: `${uscisSite}/forms/filing-fees`,
  filingTips: `${uscisSite}/forms-filing-tips`,
  findAnOffice: `${uscisSite}/about-us/find-a-uscis-office`,
  formFilingTips: `${uscisSite}/forms/forms-information/form-filing-tips`,
  forms: `${uscisSite}/forms`,
  g1145: `${uscisSite}/g-1145`,
  g1450: `${uscisSite}/g-1450`,
  g1650: `${uscisSite}/g-1650`,
  glossary: `${uscisSite}/tools/glossary`,
  greenCard: `${uscisSite}/green-card`,
  immigrantFee: `${uscisSite}/forms/filing-fees/uscis-immigrant-fee`,
  immigrantFeePayment: 'https://my.uscis.gov/uscis-immigrant-fee/',
  informationRequest: `${uscisSite}/foia`,
  medicalExam: `${uscisSite}/i-693`,
  medicalExamValidity: `${policyManual}/volume-8-part-b-chapter-4#S-C-4`,
  news: `${uscisSite}/newsroom/alerts`,
  noticeTypes: `${uscisSite}/forms/filing-guidance/form-i-797-types-and-functions`,
  pendingApplication: `${uscisSite}/green-card/while-your-green-card-application-is-pending-with-uscis`,
  processingTimes: 'https://egov.uscis.gov/processing-times/',
  publicCharge: `${policyManual}/volume-8-part-g-chapter-3`,
  publicChargeResources: `${greenCardProcedures}/public-charge/public-charge-resources`,
  publicChargeAppendix: `${policyManual}/volume-8-part-g`,
  replaceCertificate: `${uscisSite}/n-565`,
  replaceGreenCard: `${afterGreenCard}/replace-your-green-card`,
  residenceRequirementWaiver: `${uscisSite}/i-612`,
  sponsorAddress: `${uscisSite}/i-865`,
  travelDocuments: `${greenCardProcedures}/travel-documents`,
  visaAvailability: `${greenCardProcedures}/visa-availability-and-priority-dates`,
  workPermit: `${greenCardProcedures}/employment-authorization-document`,
  workPermitWithOtherForms: `${uscisSite}/forms/filing-form-i-765-other-forms`,
  workPermitEvidence: `${uscisSite}/i-765`,
};

export const statePages = {
  afterInterview: `${visaProcess}/step-10-prepare-for-the-interview/step-12-after-the-interview.html`,
  caseStatus: 'https://ceac.state.gov/CEACStatTracker/Status.aspx?App=IV',
  civilDocuments: `${visaProcess}/step-5-collect-financial-evidence-and-other-supporting-documents/step-7-collect-civil-documents.html`,
  collectDocuments: `${nvcSteps}/step-5-collect-supporting-documents.html`,
  collectFinancialDocuments: `${nvcSteps}/step-4-collect-financial-documents.html`,
  consularApplicationCenter: 'https://ceac.state.gov/IV/',
  /** What each country's civil documents must look like. */
  documentFinder: `${visaPages}/Visa-Reciprocity-and-Civil-Documents-by-Country.html`,
  electronicProcessing: `${visaPages}/immigrate/national-visa-center/immigrant-visas-processing-general-faqs.html`,
  embassies: 'https://www.usembassy.gov/',
  familyImmigration: `${visaPages}/immigrate/family-immigration.html`,
  /** The embassy in Brazil lists what an immigrant visa costs. */
  feesInBrazil: 'https://br.usembassy.gov/visas/',
  financialEvidence: `${visaProcess}/step-5-collect-financial-evidence-and-other-supporting-documents.html`,
  immigrantVisaProcess: `${visaProcess}.html`,
  nvcContact: `${visaPages}/immigrate/national-visa-center/nvc-contact-information.html`,
  nvcProcessing: `${visaProcess}/step-1-submit-a-petition/step-2-begin-nvc-processing.html`,
  nvcTimeframes: `${visaPages}/immigrate/nvc-timeframes.html`,
  photoExamples: `${visaPages}/visa-information-resources/photos/photo-examples.html`,
  photoTool: `${stateDepartmentVisaSite}/content/passports/en/passports/photos.html`,
  scanDocuments: `${visaProcess}/step-8-scan-collected-documents.html`,
  prepareForInterview: `${visaProcess}/step-10-prepare-for-the-interview.html`,
  submitDocuments: `${visaProcess}/step-8-scan-collected-documents/step-9-upload-and-submit-scanned-documents.html`,
  submitPetition: `${visaProcess}/step-1-submit-a-petition.html`,
  visaBulletin: `${stateDepartmentVisaSite}/content/travel/en/legal/visa-law0/visa-bulletin.html`,
};

export const otherPages = {
  borderInformationOffice: 'https://www.cbp.gov/site-policy-notices/foia',
  dnaLaboratories: 'https://www.aabb.org/sa/facilities/Pages/RTestAccrFac.aspx',
  exchangeVisitorHelp: 'https://www.ice.gov/sevis',
  i94: 'https://i94.cbp.dhs.gov/',
  /** Of the Board of Immigration Appeals and the Attorney General, on what the immigration law means. */
  immigrationDecisions: 'https://www.justice.gov/eoir/ag-bia-decisions',
  incomeRules: 'https://www.ecfr.gov/current/title-8/section-213a.1',
  informationRequest: 'https://www.foia.gov/',
  publicChargeManual: 'https://fam.state.gov/FAM/09FAM/09FAM030208.html',
  publicChargeRule:
    'https://www.federalregister.gov/documents/2026/07/20/2026-14539/public-charge-ground-of-inadmissibility',
  quartersOfCoverage: 'https://www.ssa.gov/oact/cola/QC.html',
  researchInstitutions: 'https://www.ecfr.gov/current/title-8/section-316.20',
  socialSecurityAccount: 'https://www.ssa.gov/myaccount/',
  socialSecurityCredits: 'https://www.ssa.gov/benefits/retirement/planner/credits.html',
  taxReturnInstructions: 'https://www.irs.gov/instructions/i1040gi',
  taxTranscriptForm: 'https://www.irs.gov/forms-pubs/about-form-4506-t',
  taxTranscriptOnline: 'https://www.irs.gov/individuals/get-transcript',
  vitalDocuments: 'https://www.usa.gov/replace-vital-documents',
};
