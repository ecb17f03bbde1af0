import { describe, expect, it } from 'vitest';
import type { CaseFacts, TaxReturnAnswers, YesNoAnswer } from './case-facts';
import { ChecklistTable } from './checklist-table';

const items = ChecklistTable.flatMap(({ cards }) => cards);

const answered = (yes: boolean): YesNoAnswer => ({ isTrue: yes, isUnanswered: false });
const yes = answered(true);
const no = answered(false);
const unanswered: YesNoAnswer = { isTrue: false, isUnanswered: true };

const ticked = { value: true };
const text = (content: string) => ({ content });
const photocopy = text('A photocopy of own records of Federal income tax return');
const transcript = text('An Internal Revenue Service (IRS) transcript');

const noTaxAnswers: TaxReturnAnswers = {
  hadNoFirstYearReturn: { value: false },
  hadNoSecYearReturn: { value: false },
  hadNoThirdYearReturn: { value: false },
  mostRecentYearRecordType: null,
  secondThirdYearRecordType: null,
  yesNoSecondThirdYearSubmit: unanswered,
  yesNoMostRecentYearJointReturn: unanswered,
  yesNoSecondYearJointReturn: unanswered,
  yesNoThirdYearJointReturn: unanswered,
  firstYearReason: null,
  secYearReason: null,
  thirdYearReason: null,
};

const newCase: CaseFacts = {
  alienIsInUs: true,
  sponsorIsCitizen: true,
  sponsorMailingAddressIsInUs: null,
  sponsorPlaceOfResidenceIsInUs: null,
  isApplicableMilitaryDocSpecificInfo: null,
  isApplicableMilitaryDocGenericInfo: true,
  TravelAuthComponent: { yesNoTravel: unanswered },
  WorkAuthComponent: { yesNoWork: unanswered, yesNoPrevAuth: unanswered },
  OtherNamesComponent: { yesNoOtherName: unanswered },
  JVisaComponent: { yesNoJVisa: unanswered, yesNoRequirement: unanswered, yesNoWaiver: unanswered },
  TaxReturnsComponent: noTaxAnswers,
};

const work = (yesNoWork: YesNoAnswer, yesNoPrevAuth = unanswered) => ({
  WorkAuthComponent: { yesNoWork, yesNoPrevAuth },
});
const travel = (yesNoTravel: YesNoAnswer) => ({ TravelAuthComponent: { yesNoTravel } });
const jVisa = (yesNoJVisa: YesNoAnswer, yesNoRequirement = unanswered, yesNoWaiver = unanswered) => ({
  JVisaComponent: { yesNoJVisa, yesNoRequirement, yesNoWaiver },
});
const places = (mail: boolean | null, home: boolean | null) => ({
  sponsorMailingAddressIsInUs: mail,
  sponsorPlaceOfResidenceIsInUs: home,
});
const taxes = (answers: Partial<TaxReturnAnswers>) => ({ TaxReturnsComponent: { ...noTaxAnswers, ...answers } });

describe('the rules of the checklist', () => {
  it.each<[string, string, RegExp, Partial<CaseFacts>, string[]]>([
    [
      'photos for the optional forms, undecided',
      'passportPhotos',
      /./,
      {},
      ['sponsorPhoto', 'alienPhotosI130', 'alienPhotosI485', 'alienPhotosI131Generic', 'alienPhotosI765Generic'],
    ],
    [
      'photos for the optional forms, wanted',
      'passportPhotos',
      /I131|I765/,
      { ...travel(yes), ...work(yes) },
      ['alienPhotosI131Specific', 'alienPhotosI765Specific'],
    ],
    [
      'photos for the optional forms, declined',
      'passportPhotos',
      /./,
      { ...travel(no), ...work(no) },
      ['sponsorPhoto', 'alienPhotosI130', 'alienPhotosI485'],
    ],
    [
      'photos for the first of two submissions',
      'passportPhotos',
      /./,
      { sponsorIsCitizen: false },
      ['sponsorPhoto', 'alienPhotosI130'],
    ],
    [
      'photos for the second submission',
      'passportPhotosSubmission2LprInUs',
      /./,
      { sponsorIsCitizen: false, ...travel(no), ...work(yes) },
      ['alienPhotosI485Submission2LprInUs', 'alienPhotosI765Submission2LprInUsSpecific'],
    ],
    [
      'identity with other names, work permit wanted',
      'governmentId',
      /./,
      { ...travel(no), ...work(yes), OtherNamesComponent: { yesNoOtherName: yes } },
      ['alienIdI485', 'alienIdI765Specific', 'alienI765OtherNamesEvidence'],
    ],
    [
      'identity, nothing optional wanted',
      'governmentId',
      /./,
      { ...travel(no), ...work(no), OtherNamesComponent: { yesNoOtherName: yes } },
      ['alienIdI485'],
    ],
    ['earlier work permits, undecided', 'proofOfImmigrationStatus', /ead/, {}, ['eadCardGeneric']],
    ['earlier work permits, not asked yet', 'proofOfImmigrationStatus', /ead/, work(yes), ['eadCardGeneric']],
    ['earlier work permits, had one', 'proofOfImmigrationStatus', /ead/, work(yes, yes), ['eadCardSpecific']],
    ['earlier work permits, had none', 'proofOfImmigrationStatus', /ead/, work(yes, no), []],
    ['earlier work permits, not wanted', 'proofOfImmigrationStatus', /ead/, work(no), []],
    [
      'two-year rule, waiver open',
      'proofOfImmigrationStatus',
      /jVisa/,
      jVisa(yes, yes),
      ['jVisaTwoYearBanGeneric', 'jVisaCompliance'],
    ],
    [
      'two-year rule, met and waived',
      'proofOfImmigrationStatus',
      /jVisa/,
      jVisa(yes, yes, yes),
      ['jVisaCompliance', 'jVisaWaiver'],
    ],
    ['two-year rule, never a J visa', 'proofOfImmigrationStatus', /jVisa/, jVisa(no), []],
    ['I-130 receipt of a citizen', 'proofOfImmigrationStatus', /i130/, {}, []],
    ['I-130 receipt of a resident', 'proofOfImmigrationStatus', /i130/, { sponsorIsCitizen: false }, ['i130Receipt']],
    ['domicile, mail abroad', 'proofOfFinancialSupport', /Domicile/, places(false, true), ['proofOfDomicile']],
    ['domicile, home abroad', 'proofOfFinancialSupport', /Domicile/, places(null, false), ['proofOfDomicile']],
    ['domicile, half known', 'proofOfFinancialSupport', /Domicile/, places(true, null), ['proofOfDomicileGeneric']],
    ['domicile, all in the U.S.', 'proofOfFinancialSupport', /Domicile/, places(true, true), []],
    [
      'photocopied return',
      'proofOfFinancialSupport',
      /Return/,
      taxes({ mostRecentYearRecordType: photocopy }),
      ['firstYearReturnPhotocopy', 'firstYearReturnPhotocopyW2And1099'],
    ],
    [
      'transcript of a joint return, earlier years kept back',
      'proofOfFinancialSupport',
      /Return/,
      taxes({
        mostRecentYearRecordType: transcript,
        yesNoMostRecentYearJointReturn: yes,
        yesNoSecondThirdYearSubmit: no,
        secondThirdYearRecordType: transcript,
      }),
      ['firstYearReturnTranscript', 'firstYearReturnTranscriptW2And1099'],
    ],
    [
      'transcripts of the earlier years, the third one joint',
      'proofOfFinancialSupport',
      /Return/,
      taxes({
        yesNoSecondThirdYearSubmit: yes,
        secondThirdYearRecordType: transcript,
        yesNoThirdYearJointReturn: yes,
      }),
      ['secondYearReturnTranscript', 'thirdYearReturnTranscript', 'thirdYearReturnTranscriptW2And1099'],
    ],
    [
      'years without a return, each for another reason',
      'proofOfFinancialSupport',
      /Return/,
      taxes({
        hadNoFirstYearReturn: ticked,
        hadNoSecYearReturn: ticked,
        hadNoThirdYearReturn: ticked,
        mostRecentYearRecordType: photocopy,
        firstYearReason: text('Filed for an extension'),
        secYearReason: text('Income was too low'),
        thirdYearReason: text('Other reasons'),
      }),
      ['secondYearLowIncomeExemptReturn', 'thirdYearOtherReasonExemptReturn'],
    ],
  ])('%s', (_, category, among, facts, expected) => {
    const ss = { ...newCase, ...facts };
    const { cards } = ChecklistTable.find(({ name }) => name === category)!;
    const listed = cards.filter(({ id, applicable }) => among.test(id) && (applicable?.(ss) ?? true));
    expect(listed.map(({ id }) => id)).toEqual(expected);
  });
});

it('gives every item a name of its own', () => {
  expect(new Set(items.map(({ id }) => id)).size).toBe(items.length);
});

it('puts neither markup nor instructions to the couple on a letter', () => {
  const lines = items.map(({ coverLetterName, display }) => coverLetterName ?? display);
  expect(lines.filter((line) => /[<&]|\bprovide\b/.test(line))).toEqual([]);
});
