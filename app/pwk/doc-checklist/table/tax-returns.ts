import { otherPages } from '../../../common/outside-pages';
import { link, ownSuggestion, source, uscisInstructions } from '../../../common/sources';
import { RadioButtonValues } from '../../model/radio-button-values';
import type { CaseFacts, Rule } from '../case-facts';
import type { ChecklistItemSpec } from '../checklist-rows';
import { badge, sponsor } from './wording';

const { photocopy, transcript, incometoolow, otherReasons, didnotfile, filedForAnExtension } =
  RadioButtonValues.taxReturn;

const taxReturn = `${sponsor}'s Federal individual income tax return`;

interface YearAnswers {
  readonly filed: boolean;
  /** The kind of record that is sent of a filed return. */
  readonly record: string | undefined;
  readonly joint: boolean;
  readonly reasonNotFiled: string | undefined;
}

interface TaxYear {
  readonly id: string;
  readonly badge: string;
  readonly onLetter: string;
  /** What goes with a photocopied return. */
  readonly attachments: string;
  answers(tax: TaxReturnAnswers): YearAnswers;
}

const telefile = 'Telefile tax records, of a return filed by telephone, do not count as proof of filing.';

const attachments = `A photocopy of each and every Form W-2, Form 1099 and Schedule that relates to ${taxReturn}`;
const attachmentsOfEarlierYears = `A photocopy of each and every Form W-2, Form 1099 and Schedule, that relates to ${taxReturn}`;

const yearBadges = {
  first: badge('Most Recent Tax Year: {{ss.TaxReturnsComponent.mostRecentTaxYear}}'),
  second: badge('2nd Most Recent Tax Year: {{ss.TaxReturnsComponent.secMostRecentTaxYear}}', 'success'),
  third: badge('3rd Most Recent Tax Year: {{ss.TaxReturnsComponent.thirdMostRecentTaxYear}}', 'secondary'),
};

const taxYears: TaxYear[] = [
  {
    id: 'firstYear',
    badge: yearBadges.first,
    onLetter: 'most recent year',
    attachments,
    answers: (tax) => ({
      filed: !tax.hadNoFirstYearReturn.value,
      record: tax.mostRecentYearRecordType?.content,
      joint: tax.yesNoMostRecentYearJointReturn.isTrue,
      reasonNotFiled: tax.firstYearReason?.content,
    }),
  },
  {
    id: 'secondYear',
    badge: yearBadges.second,
    onLetter: '2nd most recent year',
    attachments: attachmentsOfEarlierYears,
    answers: (tax) => ({
      filed: !tax.hadNoSecYearReturn.value,
      record: recordOfEarlierYears(tax),
      joint: tax.yesNoSecondYearJointReturn.isTrue,
      reasonNotFiled: tax.secYearReason?.content,
    }),
  },
  {
    id: 'thirdYear',
    badge: yearBadges.third,
    onLetter: '3rd most recent year',
    attachments: attachmentsOfEarlierYears,
    answers: (tax) => ({
      filed: !tax.hadNoThirdYearReturn.value,
      record: recordOfEarlierYears(tax),
      joint: tax.yesNoThirdYearJointReturn.isTrue,
      reasonNotFiled: tax.thirdYearReason?.content,
    }),
  },
];

type TaxReturnAnswers = CaseFacts['TaxReturnsComponent'];

/** One answer for both years. */
function recordOfEarlierYears(tax: TaxReturnAnswers): string | undefined {
  return tax.yesNoSecondThirdYearSubmit.isTrue ? tax.secondThirdYearRecordType?.content : undefined;
}

/** The return of the year before then takes the place of the most recent one. */
function hasExtension(tax: TaxReturnAnswers): boolean {
  return tax.hadNoFirstYearReturn.isTrue && tax.firstYearReason?.content === filedForAnExtension;
}

const extension: ChecklistItemSpec[] = [
  {
    id: 'firstYearExtension',
    required: true,
    applicable: (ss) => hasExtension(ss.TaxReturnsComponent),
    display: `${yearBadges.first} A copy of Form 4868, with which ${sponsor} asked the IRS for more time to file the Federal income tax return`,
    coverLetterName: `${sponsor}'s Form 4868 tax extension - most recent year`,
    details: null,
  },
  {
    id: 'returnBeforeExtension',
    required: true,
    applicable: ({ TaxReturnsComponent: tax }) =>
      hasExtension(tax) && tax.hadNoSecYearReturn.isFalse && !recordOfEarlierYears(tax),
    display: `${yearBadges.second} An IRS transcript or a photocopy of ${taxReturn}. With a photocopy, and with the transcript of a joint return, send each and every Form W-2, Form 1099 and Schedule that relates to it.`,
    coverLetterName: `${sponsor}'s Federal tax return - 2nd most recent year`,
    details: `<p>It takes the place of the most recent return, which is not filed yet. If ${sponsor} files that one before you send the application, change the answers about the tax returns, and send the new return.</p>${source(ownSuggestion)}`,
  },
];

function taxReturnItems(year: TaxYear): ChecklistItemSpec[] {
  const when =
    (test: (answers: YearAnswers) => boolean): Rule =>
    (ss) =>
      test(year.answers(ss.TaxReturnsComponent));

  return [
    {
      id: `${year.id}ReturnPhotocopy`,
      required: true,
      applicable: when(({ filed, record }) => filed && record === photocopy),
      display: `${year.badge} A photocopy from ${sponsor}'s own records of ${taxReturn}`,
      coverLetterName: `${sponsor}'s photocopy of Federal tax return - ${year.onLetter}`,
      details: `
        <p>A plain photocopy is enough. The IRS does not have to certify it, unless a government official asks for that. ${telefile}</p>
        ${source(uscisInstructions('I-864', 'Page 8'))}`,
    },
    {
      id: `${year.id}ReturnPhotocopyW2And1099`,
      required: true,
      applicable: when(({ filed, record }) => filed && record === photocopy),
      display: `${year.badge} ${year.attachments}`,
      coverLetterName: `${sponsor}'s Form W-2, etc. - ${year.onLetter}`,
      details: null,
    },
    {
      id: `${year.id}ReturnTranscript`,
      required: true,
      applicable: when(({ filed, record }) => filed && record === transcript),
      display: `${year.badge} An Internal Revenue Service (IRS) transcript of ${taxReturn}`,
      coverLetterName: `${sponsor}'s IRS transcript of Federal tax return - ${year.onLetter}`,
      details: `
        <p>Transcripts come from the IRS, by ${link(otherPages.taxTranscriptForm, 'Form 4506-T')} or online through ${link(otherPages.taxTranscriptOnline, 'Get Transcript')}. Online, choose "Return Transcripts", not "Account Transcripts".</p>
        <p>A plain transcript is enough. It does not have to be certified, unless a government official asks for that. ${telefile}</p>
        ${source(uscisInstructions('I-864', 'Page 8'), ownSuggestion)}`,
    },
    {
      id: `${year.id}ReturnTranscriptW2And1099`,
      required: true,
      applicable: when(({ filed, record, joint }) => filed && record === transcript && joint),
      display: `${year.badge} ${attachments}`,
      coverLetterName: `${sponsor}'s Form W-2, etc. - ${year.onLetter}`,
      details: null,
    },
    {
      id: `${year.id}LowIncomeExemptReturn`,
      required: true,
      applicable: when(({ filed, reasonNotFiled }) => !filed && reasonNotFiled === incometoolow),
      display: `${year.badge} Since ${sponsor} was not required to file a Federal income tax return under U.S. tax law because ${sponsor}'s income was too low, provide a typed or printed explanation and evidence of any income, such as Forms W-2.`,
      coverLetterName: `Explanation for why ${sponsor} was not required to file a Federal tax return - ${year.onLetter}`,
      details: null,
    },
    {
      id: `${year.id}OtherReasonExemptReturn`,
      required: true,
      applicable: when(({ filed, reasonNotFiled }) => !filed && reasonNotFiled === otherReasons),
      display: `${year.badge} Since ${sponsor} was not required to file a Federal income tax return under U.S. tax law for reasons other than low income, attach a typed or printed explanation including evidence of the exemption and how ${sponsor} is subject to it.`,
      coverLetterName: `Explanation for why ${sponsor} was not required to file a Federal tax return - ${year.onLetter}`,
      details: `
        <p>Citizens and permanent residents are not exempt just because they live outside the United States. Whether ${sponsor} had to file depends on the filing requirements in the ${link(otherPages.taxReturnInstructions, 'IRS instructions for Form 1040')}.</p>
        ${source(uscisInstructions('I-864', 'Page 9'))}`,
    },
    {
      id: `${year.id}LateReturn`,
      required: true,
      applicable: when(({ filed, reasonNotFiled }) => !filed && reasonNotFiled === didnotfile),
      display: `${year.badge} Since ${sponsor} was required to file a Federal income tax return but did not, ${sponsor} has to file it now. Then provide an IRS transcript of this late return.`,
      coverLetterName: `${sponsor}'s IRS transcript of late Federal tax return - ${year.onLetter}`,
      details: source(uscisInstructions('I-864', 'Page 9')),
    },
  ];
}

export const taxReturnDocuments: readonly ChecklistItemSpec[] = [...extension, ...taxYears.flatMap(taxReturnItems)];
