import { statePages, uscisPages } from '../../common/outside-pages';
import { officialInstructions } from '../../common/outside-sites';

export interface CitedPage {
  readonly title: string;
  readonly address: string;
}

const page = (title: string, address: string): CitedPage => ({ title, address });
const instructions = (title: string, form: string) => page(title, officialInstructions(form));

/** What the pages about printing draw on. */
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
  financialDocuments: page('DoS: Collect Financial Documents', statePages.collectFinancialDocuments),
  // The overview leads to these two steps.
  agent: page('DoS: Choose an Agent', statePages.immigrantVisaProcess),
  visaForm: page('DoS: Submit Visa Application Form', statePages.immigrantVisaProcess),
} satisfies Record<string, CitedPage>;
