import { otherPages } from '../../../common/outside-pages';
import { link, ownSuggestion, source, uscisInstructions } from '../../../common/sources';
import { isOlderTaxYear } from '../../model/calendar-date';
import { RadioButtonValues } from '../../model/radio-button-values';
import type { CaseFacts, Rule } from '../case-facts';
import type { ChecklistCategory, ChecklistItemSpec } from '../checklist-rows';
import { DomicileDetails } from './domicile-details';
import { badge, sponsor } from './wording';

const { photocopy, transcript, incometoolow, otherReasons, didnotfile, filedForAnExtension } =
  RadioButtonValues.taxReturn;

/** Each is false when it is abroad and null while it is not known. */
function sponsorPlacesAreInUs(ss: CaseFacts): (boolean | null)[] {
  const isHomeAbroad = ss.sponsorPhysicalAddressIsInUs === false;
  return [ss.sponsorMailingAddressIsInUs, isHomeAbroad ? false : ss.sponsorPlaceOfResidenceIsInUs];
}

const domicileEvidence = `${sponsor}'s mailing address and/or place of residence is not in the United States, but ${sponsor}'s country of domicile is the United States, ${sponsor} needs to provide a typed or printed explanation and documentary evidence indicating how ${sponsor} meets the domicile requirement.`;

const domicile: ChecklistItemSpec[] = [
  {
    id: 'proofOfDomicile',
    required: true,
    applicable: (ss) => sponsorPlacesAreInUs(ss).includes(false),
    display: `Because ${domicileEvidence}`,
    coverLetterName: `${sponsor}'s Evidence of U.S. Domicile`,
    details: DomicileDetails,
  },
  {
    id: 'proofOfDomicileGeneric',
    requiredIfAvailable: true,
    applicable: (ss) => !sponsorPlacesAreInUs(ss).includes(false) && sponsorPlacesAreInUs(ss).includes(null),
    display: `If ${domicileEvidence}`,
    coverLetterName: `${sponsor}'s Evidence of U.S. Domicile`,
    details: DomicileDetails,
  },
];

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

/** One answer for both years. Without a return of either it is not asked for. */
function sendsEarlierYears(tax: TaxReturnAnswers): boolean {
  const filedEither = tax.hadNoSecYearReturn.isFalse || tax.hadNoThirdYearReturn.isFalse;
  return filedEither && tax.yesNoSecondThirdYearSubmit.isTrue;
}

function recordOfEarlierYears(tax: TaxReturnAnswers): string | undefined {
  return sendsEarlierYears(tax) ? tax.secondThirdYearRecordType?.content : undefined;
}

/** The return of the year before then takes the place of the most recent one. */
function hasExtension(tax: TaxReturnAnswers): boolean {
  return tax.hadNoFirstYearReturn.isTrue && tax.firstYearReason?.content === filedForAnExtension;
}

/** With a return that is older than last year's, which is due by now, there may be an extension, too. */
const mayHaveExtension = ({ hadNoFirstYearReturn, mostRecentTaxYear }: TaxReturnAnswers): boolean =>
  hadNoFirstYearReturn.isFalse &&
  isOlderTaxYear(mostRecentTaxYear?.content) &&
  !isOlderTaxYear(mostRecentTaxYear?.content, 'October');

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
    id: 'firstYearExtensionGeneric',
    requiredIfAvailable: true,
    applicable: (ss) => mayHaveExtension(ss.TaxReturnsComponent),
    display: `If ${sponsor} asked the IRS for more time to file a newer Federal income tax return, a copy of Form 4868`,
    coverLetterName: `${sponsor}'s Form 4868 tax extension`,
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
      display: `${year.badge} Since ${sponsor} was not required to file a Federal income tax return under U.S. tax law because ${sponsor}'s income was too low, provide a typed or printed explanation.`,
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

/** Neither without a job nor with nothing but a business of one's own. */
function mayHaveEmployer({ SponsorFiveYearEmploymentComponent: { hadNoJob, jobs } }: CaseFacts): boolean {
  if (hadNoJob.isTrue) return false;
  return (
    !jobs.length || jobs.some((job) => (job.isCurrentJob.isTrue || !job.jobEndDate) && !job.yesNoSelfEmployment.isTrue)
  );
}

const militaryStatus = `${sponsor}'s proof of active military status`;

export const proofOfFinancialSupport: ChecklistCategory = {
  name: 'proofOfFinancialSupport',
  distribution: { i864: 1 },
  cards: [
    ...domicile,
    ...extension,
    ...taxYears.flatMap(taxReturnItems),
    {
      id: 'selfEmployedTaxInfo',
      requiredIfAvailable: true,
      display: `
        <p>If ${sponsor} was self-employed during any of the tax years for which ${sponsor} is providing Federal income tax returns, provide each and every Form 1040 Schedule, if any, that ${sponsor} filed with ${sponsor}'s Federal income tax return.</p>
        <p>${sponsor} should have completed one of the following forms with ${sponsor}'s Federal income tax return: Schedule C (Profit or Loss from Business), Schedule D (Capital Gains), Schedule E (Supplemental Income or Loss), or Schedule F (Profit or Loss from Farming).</p>`,
      coverLetterName: `${sponsor}'s self-employment related Federal tax return documents`,
      details: null,
    },
    {
      id: 'payStub',
      applicable: mayHaveEmployer,
      display: `Pay stubs showing ${sponsor}'s income for the previous six months`,
      coverLetterName: `${sponsor}'s six months pay stubs`,
      details: `
        <p>Pay stubs support what you say about ${sponsor}'s expected income this year. Send them if they help to show that ${sponsor} will go on earning enough.</p>
        ${source(uscisInstructions('I-864', 'Page 8'))}
        <p>They help most when ${sponsor} earns more now than last year.</p>
        ${source(ownSuggestion)}`,
    },
    {
      id: 'employmentLetter',
      applicable: mayHaveEmployer,
      display: `A recent letter from ${sponsor}'s employer, showing the employer's address and telephone number, and indicating ${sponsor}'s annual salary`,
      coverLetterName: `${sponsor}'s letter from employer`,
      details: `
        <p>The letter supports what you say about ${sponsor}'s expected income this year.</p>
        ${source(uscisInstructions('I-864', 'Page 8'))}
        <p>It is not required, but USCIS has asked couples for it after they had filed. So consider sending it now, above all if ${sponsor} earns more now than last year. USCIS then wants the letter to give:</p>
        <ul>
          <li>the dates of employment and the nature of the job</li>
          <li>the yearly salary and the hours worked per week</li>
          <li>the prospects of the job</li>
          <li>the employer's name, official title and signature</li>
        </ul>
        ${source(ownSuggestion)}`,
    },
    {
      id: 'otherIncome',
      requiredIfAvailable: true,
      display: 'If applicable, any other evidence of reported income',
      coverLetterName: `Other evidence of ${sponsor}'s reported income`,
      details: `
        <p>Any income that you claim from alimony, child support, dividends, interest or another source needs evidence.</p>
        ${source(uscisInstructions('I-864', 'Page 8'))}`,
    },
    {
      id: 'jointSponsor',
      requiredIfAvailable: true,
      applicable: ({ IncomeTestComponent }) => !IncomeTestComponent.yesNoIncome.isTrue,
      display: `If a joint sponsor promises support, too: a separate Form I-864 that the joint sponsor has filled out and signed, with proof of that person's U.S. citizenship or Green Card, the most recent Federal income tax return and proof of current income`,
      coverLetterName: "Joint sponsor's Form I-864 with supporting documents",
      details: null,
    },
    {
      id: 'militaryGenericInfo',
      requiredIfAvailable: true,
      applicable: (ss) => ss.isApplicableMilitaryDocGenericInfo,
      display: `If ${sponsor} is currently on active duty in the U.S. Armed Forces or U.S. Coast Guard and wants to use the lower income requirement (100% of the poverty level, instead of 125%), provide proof of ${sponsor}'s active military status.`,
      coverLetterName: militaryStatus,
      details: null,
    },
    {
      id: 'militarySpecificInfo',
      required: true,
      applicable: (ss) => ss.isApplicableMilitaryDocSpecificInfo === true,
      display: `Proof of ${sponsor}'s active military status, so that ${sponsor} can use the lower income requirement (100% of the poverty level, instead of 125%)`,
      coverLetterName: militaryStatus,
      details: null,
    },
  ],
};
