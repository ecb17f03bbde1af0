import { helpSite, stateDepartmentVisaSite, uscisSite } from '../../common/outside-sites';

export interface CitedPage {
  readonly title: string;
  readonly address: string;
}

const at = (site: string) => (title: string, path: string) => ({ title, address: `${site}/${path}` });
const help = at(`${helpSite}/s`);
const uscis = at(uscisSite);
const greenCardProcess = at(`${uscisSite}/green-card/green-card-processes-and-procedures`);
const visas = at(`${stateDepartmentVisaSite}/content/travel/en/us-visas/immigrate`);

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
  i130: help('Form I-130 Instructions Page 1 Note 1', 'i-130instr'),
  i130OfUscis: help('USCIS Form I-130 Instructions Page 1 Note 1', 'i-130instr'),
  i485: help('USCIS Form I-485 Instruction Page 11 Part 8', 'i-485instr'),
  i765: help('USCIS Form I-765 Instruction Page 15', 'i-765instr'),
  i131: help('USCIS Form I-131 Instruction Page 13', 'i-131instr'),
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
