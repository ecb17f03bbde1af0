import { expect, test } from 'vitest';
import { PwkSurveyModel } from '../after-filing';
import { RadioButtonValues } from '../radio-button-values';
import { hides, keysWithout, modelOf } from '../testing/card-views';
import { fullCase } from '../testing/full-case';
import { no, unanswered, yes } from '../testing/stored-answers';
import { SponsorFiveYearEmploymentModel } from './family-and-work';
import { GreenCardAppModel, PrevPetitionModel, UsCitizenshipModel } from './status-and-petitions';

const { photocopy } = RadioButtonValues.taxReturn;
const reasons = ['firstYearReason', 'secYearReason', 'thirdYearReason'];

test.each([
  hides('SponsorOtherNamesComponent', { yesNoOtherName: no }, 'otherNames'),
  hides('SponsorNativeNameComponent', { yesNoAlphabet: yes }, 'nameOriginalAlphabet'),
  hides('PrevPetitionComponent', { yesNoPrevPetition: no }, 'prevPetitions'),
  hides('UsCitizenshipComponent', { yesNoCertificate: unanswered }, 'certNum', 'certIssuePlace', 'certIssueDate'),
  hides('SeparateRelativePetitionComponent', { yesNoSeparatePetition: no }, 'petitionRelatives'),
  hides('SponsorPrevMarriageComponent', { yesNoPrevMarriages: no }, 'prevMarriages'),
  hides('AdditionalEmploymentQuestionsComponent', { yesNoRetired: no }, 'retirementDate'),
  hides('SponsorFiveYearEmploymentComponent', { hadNoJob: true }, 'jobs'),
  hides('SponsorFiveYearEmploymentComponent', { hadNoJob: false }, 'unemploymentStartDate'),
  hides('AddressTogetherComponent', { isCurrentLiveTogetherAddress: true }, 'liveTogetherEndDate'),
  hides(
    'AddressTogetherComponent',
    { neverLivedTogether: true, isCurrentLiveTogetherAddress: false },
    'lastTogetherAddress',
    'liveTogetherStartDate',
    'isCurrentLiveTogetherAddress',
    'liveTogetherEndDate',
  ),
  hides('SponsorFiveYearAddressComponent', { hadNoMove: true }, 'prevAddresses'),
  hides('SponsorResidentialAddressComponent', { yesNoMail: yes }, 'residentialAddress'),
  hides('SponsorResidentialAddressComponent', { yesNoMail: unanswered }, 'residentialAddress', 'moveInDate'),
  hides(
    'HouseholdSizeComponent',
    { yesNoChildren: no, yesNoDependent: unanswered, yesNoImmigrant: yes },
    'numOfChildren',
    'numOfDependents',
  ),
  hides('SponsorENotificationComponent', { yesNoENote: no }, 'emailENote', 'phoneENote'),
  hides('TaxReturnsComponent', {}, ...reasons),
  hides(
    'TaxReturnsComponent',
    { hadNoFirstYearReturn: true, hadNoSecYearReturn: true, hadNoThirdYearReturn: true },
    'mostRecentYearIncome',
    'mostRecentYearRecordType',
    'yesNoMostRecentYearJointReturn',
    'secMostRecentYearIncome',
    'thirdMostRecentYearIncome',
    'yesNoSecondThirdYearSubmit',
    'secondThirdYearRecordType',
    'yesNoSecondYearJointReturn',
    'yesNoThirdYearJointReturn',
  ),
  hides(
    'TaxReturnsComponent',
    { hadNoThirdYearReturn: true },
    'firstYearReason',
    'secYearReason',
    'thirdMostRecentYearIncome',
    'yesNoThirdYearJointReturn',
  ),
  hides(
    'TaxReturnsComponent',
    { mostRecentYearRecordType: photocopy, yesNoSecondThirdYearSubmit: no },
    'firstYearReason',
    'yesNoMostRecentYearJointReturn',
    'secYearReason',
    'thirdYearReason',
    'secondThirdYearRecordType',
    'yesNoSecondYearJointReturn',
    'yesNoThirdYearJointReturn',
  ),
  hides(
    'TaxReturnsComponent',
    { secondThirdYearRecordType: photocopy },
    ...reasons,
    'yesNoSecondYearJointReturn',
    'yesNoThirdYearJointReturn',
  ),
])('%s %s hides what it does not ask', (_card, _changes, hidden, model) => {
  expect(keysWithout('displayed', model.asTree())).toEqual(hidden);
  expect(keysWithout('displayed', model.summarize())).toEqual(hidden);
});

test('a current job asks for self-employment, a former one for its end', () => {
  const { payload } = fullCase().SponsorFiveYearEmploymentComponent;
  const hidden = new SponsorFiveYearEmploymentModel(payload, true)
    .asTree()
    .jobs.map((job) => keysWithout('displayed', job));
  expect(hidden).toEqual([['jobEndDate'], ['yesNoSelfEmployment']]);
});

test('what does not belong to the case is marked', () => {
  const marked = (...args: Parameters<typeof modelOf>) => keysWithout('applicable', modelOf(...args).asTree());
  const embassy = ['greenCardEmbassyCity', 'greenCardEmbassyProvince', 'greenCardEmbassyCountry'];
  const office = ['greenCardOfficeCity', 'greenCardOfficeState'];
  expect(marked('GreenCardAppComponent', {})).toEqual([...embassy, 'greenCardEmbassyPlace']);
  expect(marked('GreenCardAppComponent', {}, { alienIsInUs: false })).toEqual(office);
  expect(new GreenCardAppModel({}, false).asTree().greenCardOfficeCity.applicable).toBeNull();

  const admission = ['lprClassOfAdmission', 'lprDateOfAdmission', 'lprCityOfAdmission', 'lprStateOfAdmission'];
  expect(marked('UsCitizenshipComponent', {})).toEqual([...admission, 'yesNoLprThroughMarriage']);
  expect(marked('UsCitizenshipComponent', {}, { sponsorIsCitizen: false })).toEqual(['citizenshipChannel']);
  expect(new UsCitizenshipModel({}, false).asTree().citizenshipChannel.applicable).toBeNull();
});

test('a petition always has a place', () => {
  const stored = [{}, { prevPetitionCity: 'Duluth', prevPetitionState: { usaState: 'MN' } }];
  const { prevPetitions } = new PrevPetitionModel({ prevPetitions: stored }, true);
  expect(prevPetitions.map((petition) => petition.prevPetitionPlace?.format())).toEqual([
    'United States',
    'United States, MN, Duluth',
  ]);
});

test('the survey is read and shown nowhere', () => {
  const model = new PwkSurveyModel({ ...PwkSurveyModel.emptyFormValue, recommendScore: '4', replyEmail: 'x' }, true);
  expect(model).toMatchObject({
    recommendScore: { content: '4' },
    surveyHowYouFoundOut: { pwkBlog: { value: false }, howYouFoundOutOtherChannels: null },
  });
  expect([model.summarize(), model.asTree(), model.numValidationErrors()]).toEqual([{}, {}, 0]);
});
