import { link } from '../../common/sources';
import { citedPages as cited, type CitedPage } from './cited-pages';
import type { Filing } from '../cards/kit/guide-base';

type Citations = readonly CitedPage[];
interface Sources {
  readonly sponsorForms: Citations;
  readonly alienForms: Citations;
  /** One list a letter. */
  readonly letters: readonly Citations[];
}

const both = [cited.bringingSpouses, cited.greenCard];
const inUs = [...both, cited.adjustment];
const abroad = [...both, cited.consularProcessing, cited.visaProcess];
const travelAndWork = [cited.travelDocuments, cited.workPermit];
const publicCharge = [cited.publicCharge, cited.publicChargeAppendix];
const petitionLetter = [cited.i130OfUscis, cited.filingTips];
const adjustmentLetter = [cited.i485, cited.i765, cited.i131, cited.filingTips];

const sources: Record<Filing, Sources> = {
  citizenInUS: {
    sponsorForms: [...inUs, cited.affidavit, cited.g1145],
    alienForms: [...inUs, ...travelAndWork, cited.i130, cited.g1145, ...publicCharge],
    letters: [petitionLetter, [cited.concurrentFiling, ...adjustmentLetter]],
  },
  'lprInUS 1': {
    sponsorForms: [...inUs, cited.g1145],
    alienForms: [...inUs, cited.i130],
    letters: [petitionLetter],
  },
  'abroad 1': {
    sponsorForms: [...abroad, cited.g1145],
    alienForms: [...abroad, cited.i130OfUscis],
    letters: [petitionLetter],
  },
  'lprInUS 2': {
    sponsorForms: [...inUs, cited.affidavit],
    alienForms: [...inUs, ...travelAndWork, cited.g1145, ...publicCharge],
    letters: [adjustmentLetter],
  },
  'abroad 2': {
    sponsorForms: [...abroad, cited.affidavit, cited.financialDocuments],
    alienForms: [...abroad, cited.agent, cited.visaForm],
    letters: [],
  },
};

const cite = (pages: Citations) => pages.map(({ address, title }) => link(address, title)).join(', ');

/** What the print-forms page draws on, as the entries of a list. */
export function sourcesOf(filing: Filing): string {
  const { sponsorForms, alienForms, letters } = sources[filing];
  const [first, second] = letters.map(cite);
  const grouping = second ? `<ul><li>Cover Letter #1: ${first}</li><li>Cover Letter #2: ${second}</li></ul>` : first;
  return [
    `For the sponsor's forms: ${cite(sponsorForms)}`,
    `For the applicant's forms: ${cite(alienForms)}`,
    ...(grouping ? [`For the Cover Letter Grouping: ${grouping}`] : []),
    'Other: PetitionWorks suggestion',
  ]
    .map((entry) => `<li>${entry}</li>`)
    .join('');
}
