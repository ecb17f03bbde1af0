import { isPlainObject } from '../model/raw-input';
import type { Payload } from '../model/stored-card';
import type { MiscVarEntry } from './case-variables';
import { newChatId } from './chat-id';
import { emptyCard } from './card-models';
import type { SaveRecord } from './save-record';
import { versionCompare } from './version';

const unanswered = { yesNo: null };
const noDate = { date: null };

/** Brings a record of any earlier version up to the current one, in place. */
export function migrateSaveRecord(record: SaveRecord): SaveRecord {
  if (!record.stash.cardStash || !record.stash.miscVarStash) return record;
  const { version } = record as { version?: string | null };
  const older = (than: string) => version != null && versionCompare(version, than) === -1;
  const steps = new Steps(record);

  if (version == null) before1_4_0(steps);
  if (version == null || older('1.6.11')) {
    steps.addFields(steps.payload('SponsorResidentialAddressComponent'), { yesNoUsPlaceOfResidence: unanswered });
    steps.removeVariables('sponsorMailingAddressIsInUs');
  }
  if (version == null || older('1.7.0')) {
    steps.removeCards('PwkSurveyComponent');
    steps.addVariables(false, 'displayReviewPopover', 'userDismissedReviewPopover');
  }
  always(steps);
  if (version == null || older('1.18.33')) {
    for (const list of [1, 2, 3, 5, 6, 7]) steps.resetCard(`QuestionList${list}Component`);
  }
  steps.addCards('FilingFeePaymentComponent');
  steps.addFields(steps.payload('FilingFeePaymentComponent'), { ccCVV: null });
  if (older('1.18.58')) {
    const publicCharge = steps.payload('PublicCharge2022Component');
    steps.addFields(publicCharge, { meansTestedPublicBenefits: [] });
    steps.remove(publicCharge, 'yesNoEverInstitutionalized');
  }
  steps.addChecklistStates('selfSufficiencyStatement', 'aosDiscretionaryPacket');

  record.chatId ||= newChatId();
  record.a ||= null;
  record.c ||= null;
  record.ginitted ||= false;
  return record;
}

function before1_4_0(steps: Steps): void {
  const barsCard = steps.payload('BarsToAdjustmentComponent');
  if (barsCard) {
    const bars = barsCard['bars'] as Payload;
    steps.remove(bars, 'diplomatStatus');
    steps.addFields(bars, { noInspection: null, employmentBased: null });
    steps.addFields(barsCard, { yesNoIna245i: unanswered });
  }
  steps.addFields(steps.payload('PrevGreenCardAppComponent'), { yesNoDiplomat: unanswered });
  steps.addCards('I864WaiverComponent');
  steps.addVariables(true, 'eligible90DayRule', 'eligibleIna245i', 'eligibleI864Waiver');
  steps.removeVariables('eligibleEighteen');
}

function always(steps: Steps): void {
  steps.addVariables(false, 'userDismissedPublicChargePopover');
  steps.addChecklistStates('nvcSponsorPrevMarriageTermination', 'nvcPriorMarriageCert');
  steps.addFields(steps.neededPayload('PrevGreenCardAppComponent'), { yesNoSpecialStatus: unanswered });
  steps.addVariable('specialStatusNullMeansNo', false, true);
  moveSsnQuestions(steps);

  const taxReturns = steps.payload('TaxReturnsComponent');
  if (typeof taxReturns?.['secondThirdYearRecordType'] === 'object') taxReturns['secondThirdYearRecordType'] = null;

  steps.removeCards(...retiredCards);
  steps.removeVariables(...retiredVariables);
  steps.removeChecklistStates(...retiredChecklistItems);

  steps.addCards('PublicCharge2022Component');
  steps.addVariables(
    true,
    'eligibleSubjectToPublicCharge',
    'eligibleNeverReceivedBenefits',
    'eligibleNeverBeenInstitutionalized',
  );
  steps.addFields(steps.payload('TravelAuthComponent'), {
    yesNoProceeding131: unanswered,
    yesNoEverIssuedAdvanceParoleDocument: unanswered,
    yesNoRefugeeStatus: unanswered,
    alienPreviousAdvanceParoleIssueDate: noDate,
    alienPreviousAdvanceParoleDisposition: null,
    travelPurposeOfTrip: null,
    travelCountriesIntendedToVisit: null,
    eMedicalParoleeId: null,
    yesNoEverUsedOtherBirthdateForOtherNames: unanswered,
    otherBirthdateExplanation: null,
  });
  steps.addVariables(
    true,
    'eligibleTravelRefugee',
    'eligibleProc131',
    'eligibleCrewmanVisa',
    'eligibleCrewmanEnteredAs',
    'eligiblePreviouslyAppliedForGreenCard',
    'eligiblePreviouslyHeldGreenCard',
  );
  steps.addVariables(false, 'hasPrevForeignEducation');
  steps.addCards('FiveYearSchoolComponent', 'SchoolAbroadComponent', 'RetirementComponent', 'UnemploymentComponent');
  steps.addFields(steps.neededPayload('LastEntryComponent'), {
    visaIssueDate: noDate,
    yesNoLastArrivalWasFirstTime: unanswered,
    currentStatusExpiration: noDate,
    currentStatusExpirationDS: false,
  });
  steps.addFields(steps.neededPayload('PrevGreenCardAppComponent'), {
    yesNoCrewmanVisa: unanswered,
    yesNoArrivedAsCrewman: unanswered,
    yesNoPreviouslyAppliedForGreenCard: unanswered,
    yesNoPreviouslyHeldGreenCard: unanswered,
  });
  steps.addFieldsToItems('AlienChildrenComponent', 'children', { relationship: null, isApplying: unanswered });
  steps.addFieldsToItems('OrganizationComponent', 'orgs', { involvement: null });

  const publicCharge = steps.payload('PublicCharge2022Component');
  steps.addFields(publicCharge, { highestGradeCompleted: null });
  if (publicCharge && unfinishedHighSchool.includes(publicCharge['education'] as string)) {
    publicCharge['education'] = 'public_charge_education_less_than_high_school';
  }
  steps.addFieldsToItems('SponsorPrevMarriageComponent', 'prevMarriages', {
    priorSpouseCountryOfBirth: null,
    priorSpouseCountryOfCitizenship: null,
    priorSpouseMarriageEndReason: null,
    priorSpouseMarriageEndReasonOther: null,
  });
}

/** Two questions on the Social Security card moved from the work card to the basic one; their answers move along. */
function moveSsnQuestions(steps: Steps): void {
  const basicInfo = steps.neededPayload('BasicInfoComponent');
  for (const key of ['yesNoNewSsnCard', 'yesNoConsent']) {
    if (key in basicInfo) continue;
    const earlier = steps.neededPayload('WorkAuthComponent')[key];
    steps.addFields(basicInfo, { [key]: { yesNo: isPlainObject(earlier) ? (earlier['yesNo'] ?? null) : null } });
  }
}

class Steps {
  constructor(private readonly record: SaveRecord) {}

  /** Undefined when the file lacks the card or its answers. */
  payload(card: string): Payload | undefined {
    return this.record.stash.cardStash[card]?.payload ?? undefined;
  }

  /** Of a card that every version has saved: a file without it is damaged. */
  neededPayload(card: string): Payload {
    const payload = this.payload(card);
    if (!payload) throw new Error(`the data file lacks the answers of ${card}`);
    return payload;
  }

  addFields(target: Payload | undefined, fields: Payload): void {
    if (!target) return;
    for (const [key, empty] of Object.entries(fields)) {
      if (key in target) continue;
      console.log(`adding ${key}`);
      target[key] = structuredClone(empty);
    }
  }

  addFieldsToItems(card: string, list: string, fields: Payload): void {
    const items = this.payload(card)?.[list];
    if (!Array.isArray(items)) return;
    for (const item of items) if (isPlainObject(item)) this.addFields(item, fields);
  }

  remove(target: object | undefined, ...keys: string[]): void {
    for (const key of keys) {
      if (!target || !(key in target)) continue;
      console.log(`removing ${key}`);
      delete (target as Record<string, unknown>)[key];
    }
  }

  addCards(...names: string[]): void {
    for (const name of names) if (!(name in this.record.stash.cardStash)) this.resetCard(name);
  }
  resetCard(name: string): void {
    console.log(`adding ${name}`);
    this.record.stash.cardStash[name] = emptyCard(name);
  }
  removeCards(...names: string[]): void {
    this.remove(this.record.stash.cardStash, ...names);
  }

  addVariables(initial: boolean, ...names: string[]): void {
    for (const name of names) this.addVariable(name, initial, initial);
  }
  addVariable(name: string, initial: boolean, value: boolean): void {
    const variables = this.record.stash.miscVarStash;
    if (name in variables) return;
    console.log(`adding ${name} (default value ${initial}, initial value ${value}`);
    variables[name] = { t: 'boolean', default: initial, value } satisfies MiscVarEntry;
  }
  removeVariables(...names: string[]): void {
    this.remove(this.record.stash.miscVarStash, ...names);
  }

  addChecklistStates(...ids: string[]): void {
    const states = this.checklistStates;
    if (!states) return;
    for (const id of ids) {
      if (id in states) continue;
      console.log(`builtInCard ${id} did not exist, creating`);
      states[id] = 0;
    }
  }
  removeChecklistStates(...ids: string[]): void {
    this.remove(this.checklistStates, ...ids);
  }
  /** Undefined when the checklist is missing or damaged, which costs no other answer. */
  private get checklistStates(): Record<string, number> | undefined {
    const states: unknown = (this.record.documents as { builtInCardState?: unknown } | undefined)?.builtInCardState;
    return isPlainObject(states) ? (states as Record<string, number>) : undefined;
  }
}

const unfinishedHighSchool = ['public_charge_education_grade_1_11', 'public_charge_education_grade_12_no_diploma'];

const retiredCards = [
  'AlienIncomeComponent',
  'AssetsComponent',
  'CreditScoreComponent',
  'DebtComponent',
  'EducationLicenseComponent',
  'HealthInsuranceComponent',
  'HeavilyWeightedNegativeFactorsComponent',
  'HouseholdMemberComponent',
  'PublicChargeComponent',
  'SponsorIncomeComponent',
];

const retiredVariables = [
  'eligibleI944TaxReturnsApplicant',
  'eligibleI944TaxReturnsSponsor',
  'eligibleI944TaxReturnsOtherHouseholdMember',
  'eligibleHasHighschoolDiploma',
  'eligiblePlanToHaveHealthInsurance',
  'eligibleNoBankruptcy',
  'eligibleNoHeavilyWeightedNegative',
  'eligiblePublicCharge',
];

const retiredChecklistItems = [
  'alienForeignTaxTranscript',
  'alienHistoryOfIncome',
  'alienLastThreeYearsEmploymentProof',
  'alienMostRecentTaxReturnTranscript',
  'continuedPaymentOfBills',
  'creditReport',
  'creditReportErrorResolution',
  'creditScoreDocument',
  'debtDocument',
  'educationProof',
  'evidenceOfAlienAdditionalIncome',
  'evidenceOfAssetValue',
  'evidenceOfCarAsset',
  'evidenceOfHomeAsset',
  'evidenceOfHouseholdMembersAdditionalIncome',
  'foreignEducationEquivalency',
  'healthInsuranceDeductable',
  'healthInsuranceEnrollment',
  'healthInsuranceProof',
  'healthInsuranceRenewal',
  'healthInsuranceTaxProof',
  'householdMembersForeignTaxTranscript',
  'householdMembersMostRecentTaxReturnTranscript',
  'householdRelationEvidence',
  'languageSkillProof',
  'noCreditReportOrScore',
  'occupationalSkillProof',
  'primaryCaregiverProof',
  'retirementIncomeProof',
];
