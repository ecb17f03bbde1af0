import { countOf } from '../answer-kinds';
import { cardModel } from '../card-model';
import { IrsTranscriptLabel } from '../radio-button-values';
import { makeBooleanField } from '../schema-field';
import { eNotificationRows } from '../spouse-rows';
import { textRules, upToDigits } from '../text-rules';
import { Atom } from '../values/atom';
import { textBy } from '../values/ruled-text';
import { MyBoolean, YesNo } from '../values/yes-no';

export class HouseholdSizeModel extends cardModel({
  card: 'HouseholdSizeComponent',
  step: 2,
  part: 6,
  rows: {
    yesNoChildren: { type: YesNo },
    numOfChildren: { type: countOf(upToDigits(2)), shown: (card) => card.yesNoChildren.isTrue },
    yesNoDependent: { type: YesNo },
    numOfDependents: { type: countOf(upToDigits(2)), shown: (card) => card.yesNoDependent.isTrue },
    yesNoImmigrant: { type: YesNo },
    numOfImmigrants: { type: countOf(upToDigits(2)), shown: (card) => card.yesNoImmigrant.isTrue },
  },
}) {}

export class I864WaiverModel extends cardModel({
  card: 'I864WaiverComponent',
  step: 2,
  part: 6,
  rows: { yesNoI864Waiver: { type: YesNo } },
}) {}

const yearlyIncome = textBy(textRules.yearlyIncome);

export class IncomeTestModel extends cardModel({
  card: 'IncomeTestComponent',
  step: 2,
  part: 6,
  rows: { yesNoIncome: { type: YesNo }, amountOfIncome: { type: yearlyIncome } },
}) {}

export class IncomeTestPrereqModel extends cardModel({
  card: 'IncomeTestPrereqComponent',
  step: 2,
  part: 6,
  rows: { yesNoArmy: { type: YesNo }, sponsorResidentialAddressState: { type: Atom } },
}) {}

interface EarlierReturns {
  readonly hadNoSecYearReturn: MyBoolean;
  readonly hadNoThirdYearReturn: MyBoolean;
  readonly yesNoSecondThirdYearSubmit: YesNo;
  readonly secondThirdYearRecordType: Atom | null;
}
const isTranscript = (recordType: Atom | null) => recordType?.content === IrsTranscriptLabel;
const filedEarlier = (card: EarlierReturns) => card.hadNoSecYearReturn.isFalse || card.hadNoThirdYearReturn.isFalse;
const submitsEarlier = (card: EarlierReturns) => filedEarlier(card) && card.yesNoSecondThirdYearSubmit.isTrue;
const submitsEarlierTranscripts = (card: EarlierReturns) =>
  submitsEarlier(card) && isTranscript(card.secondThirdYearRecordType);

const year = textBy(textRules.year);
const totalIncome = textBy(textRules.totalIncome);
const didNotFile = { type: MyBoolean, stored: makeBooleanField(false) };

export class TaxReturnsModel extends cardModel({
  card: 'TaxReturnsComponent',
  step: 2,
  part: 6,
  rows: {
    hadNoFirstYearReturn: didNotFile,
    mostRecentTaxYear: { type: year },
    firstYearReason: { type: Atom, shown: (card) => card.hadNoFirstYearReturn.isTrue },
    mostRecentYearIncome: { type: totalIncome, shown: (card) => card.hadNoFirstYearReturn.isFalse },
    mostRecentYearRecordType: { type: Atom, shown: (card) => card.hadNoFirstYearReturn.isFalse },
    yesNoMostRecentYearJointReturn: {
      type: YesNo,
      shown: (card) => card.hadNoFirstYearReturn.isFalse && isTranscript(card.mostRecentYearRecordType),
    },
    hadNoSecYearReturn: didNotFile,
    secMostRecentTaxYear: { type: year },
    secYearReason: { type: Atom, shown: (card) => card.hadNoSecYearReturn.isTrue },
    secMostRecentYearIncome: { type: totalIncome, shown: (card) => card.hadNoSecYearReturn.isFalse },
    hadNoThirdYearReturn: didNotFile,
    thirdMostRecentTaxYear: { type: year },
    thirdYearReason: { type: Atom, shown: (card) => card.hadNoThirdYearReturn.isTrue },
    thirdMostRecentYearIncome: { type: totalIncome, shown: (card) => card.hadNoThirdYearReturn.isFalse },
    yesNoSecondThirdYearSubmit: { type: YesNo, shown: filedEarlier },
    secondThirdYearRecordType: { type: Atom, shown: submitsEarlier },
    yesNoSecondYearJointReturn: {
      type: YesNo,
      shown: (card) => submitsEarlierTranscripts(card) && card.hadNoSecYearReturn.isFalse,
    },
    yesNoThirdYearJointReturn: {
      type: YesNo,
      shown: (card) => submitsEarlierTranscripts(card) && card.hadNoThirdYearReturn.isFalse,
    },
  },
}) {}

export class SponsorENotificationModel extends cardModel({
  card: 'SponsorENotificationComponent',
  step: 2,
  part: 8,
  rows: eNotificationRows,
}) {}
