import { greenCardProcedures, officialInstructions, uscisSite, visaPages } from '../../common/outside-sites';

export interface CitedPage {
  readonly title: string;
  readonly address: string;
}

const at = (site: string) => (title: string, path: string) => ({ title, address: `${site}/${path}` });
const instructions = (title: string, form: string) => ({ title, address: officialInstructions(form) });
const uscis = at(uscisSite);
const greenCardProcess = at(greenCardProcedures);
const visas = at(`${visaPages}/immigrate`);

/** What the pages about printing draw on. */
export const citedPages = {
  bringingSpouses: uscis(
    'Bringing Spouses to Live in the United States as Permanent Residents',
    'family/family-of-us-citizens/bringing-spouses-to-live-in-the-united-states-as-permanent-residents',
  ),
  greenCard: uscis('Green Card', 'green-card'),
  adjustment: greenCardProcess('Adjustment of Status', 'adjustment-of-status'),
  affidavit: greenCardProcess('Affidavit of Support', 'affidavit-of-support'),
  concurrentFiling: greenCardProcess('Concurrent Filing of Form I-485', 'concurrent-filing-of-form-i-485'),
  consularProcessing: greenCardProcess('Consular Processing', 'consular-processing'),
  travelDocuments: greenCardProcess('Travel Documents', 'travel-documents'),
  workPermit: greenCardProcess('Employment Authorization Documents', 'employment-authorization-document'),
  filingTips: uscis('USCIS Form Filing Tips', 'forms/filing-guidance/tips-for-filing-forms-by-mail'),
  g1145: uscis('Form G-1145 Instructions', 'g-1145'),
  i130: instructions('Form I-130 Instructions Page 1 Note 1', 'I-130'),
  i130OfUscis: instructions('USCIS Form I-130 Instructions Page 1 Note 1', 'I-130'),
  i485: instructions('USCIS Form I-485 Instruction Page 11 Part 8', 'I-485'),
  i765: instructions('USCIS Form I-765 Instruction Page 15', 'I-765'),
  i131: instructions('USCIS Form I-131 Instruction Page 13', 'I-131'),
  publicCharge: uscis('USCIS Public Policy Manual Chapter 3', 'policy-manual/volume-8-part-g-chapter-3'),
  publicChargeAppendix: uscis('USCIS Policy Manual Public Charge Appendix Page 1', 'policy-manual/volume-8-part-g'),
  visaProcess: visas('DoS: The Immigrant Visa Process', 'the-immigrant-visa-process.html'),
  financialDocuments: visas(
    'DoS: Collect Financial Documents',
    'the-immigrant-visa-process/collect-and-submit-forms-and-documents-to-the-nvc/step-4-collect-financial-documents.html',
  ),
  // The overview leads to these two steps.
  agent: visas('DoS: Choose an Agent', 'the-immigrant-visa-process.html'),
  visaForm: visas('DoS: Submit Visa Application Form', 'the-immigrant-visa-process.html'),
} satisfies Record<string, CitedPage>;
