import { statePages, uscisPages } from '../../common/outside-pages';
import { officialFormPage, officialInstructions } from '../../common/outside-sites';

export interface CitedPage {
  readonly title: string;
  readonly address: string;
}

const page = (title: string, address: string): CitedPage => ({ title, address });
const instructions = (title: string, form: string) => page(title, officialInstructions(form));

/** What the pages about printing and mailing draw on. */
export const citedPages = {
  bringingSpouses: page(
    'Bringing Spouses to Live in the United States as Permanent Residents',
    uscisPages.bringingSpouses,
  ),
  greenCard: page('Green Card', uscisPages.greenCard),
  adjustment: page('Adjustment of Status', uscisPages.adjustmentOfStatus),
  affidavit: page('Affidavit of Support', uscisPages.affidavitOfSupport),
  concurrentFiling: page('Concurrent Filing of Form I-485', uscisPages.concurrentFiling),
  consularProcessing: page('Consular Processing', uscisPages.consularProcessing),
  travelDocuments: page('Travel Documents', uscisPages.travelDocuments),
  workPermit: page('Employment Authorization Documents', uscisPages.workPermit),
  filingTips: page('USCIS Form Filing Tips', uscisPages.filingTips),
  g1145: page('Form G-1145 Instructions', uscisPages.g1145),
  i130: instructions('Form I-130 Instructions Page 1 Note 1', 'I-130'),
  i130OfUscis: instructions('USCIS Form I-130 Instructions Page 1 Note 1', 'I-130'),
  i485: instructions('USCIS Form I-485 Instruction Page 11 Part 8', 'I-485'),
  i765: instructions('USCIS Form I-765 Instruction Page 15', 'I-765'),
  i131: instructions('USCIS Form I-131 Instruction Page 13', 'I-131'),
  publicCharge: page('USCIS Public Policy Manual Chapter 3', uscisPages.publicCharge),
  publicChargeAppendix: page('USCIS Policy Manual Public Charge Appendix Page 1', uscisPages.publicChargeAppendix),
  visaProcess: page('DoS: The Immigrant Visa Process', statePages.immigrantVisaProcess),
  financialDocuments: page('DoS: Collect Financial Documents', statePages.collectDocuments),
  // The overview leads to these two steps.
  agent: page('DoS: Choose an Agent', statePages.immigrantVisaProcess),
  visaForm: page('DoS: Submit Visa Application Form', statePages.immigrantVisaProcess),
  addressesI130: page('Filing Addresses for Form I-130', uscisPages.filingAddressesI130),
  addressesI131: page(
    'Direct Filing Addresses for Form I-131 (under section "Applicants with a pending Form I-485")',
    uscisPages.filingAddressesI131,
  ),
  addressesI485: page('Filing Addresses for Form I-485', uscisPages.filingAddressesI485),
  whereToFileI130: page('USCIS I-130 Instructions, "Where to File" section', officialFormPage('I-130')),
  workPermitWithI485: page(
    'Filing Form I-765 with Other Forms (under category (c)(9))',
    uscisPages.workPermitWithOtherForms,
  ),
  // Its page about the petition leads there.
  petitionsAbroad: page(
    'State Department Filing Immigrant Petitions Outside the United States',
    statePages.submitPetition,
  ),
} satisfies Record<string, CitedPage>;
