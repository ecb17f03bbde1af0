import { FormRegistry, type FormId } from '../../../common/form-registry';
import type { AnswerValue } from '../../model/answer-value';
import type { FormBundle } from '../form-bundle';
import { formatAdditionalInfo as write } from '../additional-info';
import type { LandmarkMapper } from '../landmark-mapper';
import type { ApplicantHistory } from './applicant-history';
import { type Cards, isForeign, isNo } from '../../facts/cards';
import { shownJobs } from './jobs';
import { publicChargeOverflow } from './petitions-and-public-charge';
import { addRows } from './rows';
import type { SponsorHistory } from './sponsor';
import {
  activityText,
  addressText,
  benefitText,
  birthDatesOfNamesText,
  childTextForI130,
  childTextForI485,
  employmentText,
  givenName,
  marriageTextForI485,
  organizationText,
  otherNameText,
  petitionText,
  priorMarriageText,
  separatePetitionText,
} from './texts';

const { i130, i130a, i131, i485, i765, i864 } = FormRegistry;

/** The forms with pages for additional information. */
export const formsWithAdditionalInfo: readonly FormId[] = [i130, i130a, i131, i765, i485, i864].map(({ id }) => id);

type Row = readonly [form: { readonly id: FormId }, page: number, part: string, item: string, texts: readonly Text[]];
type Text = string | AnswerValue;

/** Writes out what finds no place of its own on a form, each text for the item that it adds to. */
export function mapAdditionalTexts(
  mapper: LandmarkMapper,
  cards: Cards,
  bundle: FormBundle,
  applicant: ApplicantHistory,
  sponsor: SponsorHistory,
): void {
  const alien = givenName(cards('LegalName').name, 'Applicant');
  const spouse = givenName(cards('SponsorLegalName').name, 'Sponsor');
  const { otherNames } = cards('OtherNames');
  const { birthDate, otherBirthDates, countriesOfCitizenship } = cards('BasicInfo');
  const { prevMarriages } = cards('PrevMarriage');
  const { children } = cards('AlienChildren');
  const { orgExplanation, orgs } = cards('Organization');
  const { jVisaExplanationIfYes, jVisaExplanationIfNo } = cards('JVisa');
  const { certifications, benefits } = publicChargeOverflow(cards, bundle);
  const neverWorkedAbroad =
    isNo(cards('EmploymentAbroad').yesNoWorkedAbroad) &&
    !applicant.jobs.some(({ employerAddress }) => isForeign(employerAddress));

  const alienNames = otherNames.map((name) => otherNameText(alien, name));
  const aNumbers = cards('I94Number').prevANums.map((number) => write`${alien}'s other A-Number used:\n${number}`);
  const birthDates = otherBirthDates.map((date) => write`${alien}'s additional date of birth:\n${date}`);
  const citizenships = countriesOfCitizenship.map(
    (country) => write`${alien}'s additional citizenship/nationality:\n- ${country}`,
  );
  const alienAddresses = applicant.addresses.map((stay) => addressText(alien, stay));
  const alienJobs = applicant.jobs.map((job) => employmentText(alien, job));
  const sponsorNames = cards('SponsorOtherNames').otherNames.map((name) => otherNameText(spouse, name));
  const sponsorAddresses = sponsor.addresses.map((stay) => addressText(spouse, stay));
  const sponsorMarriages = cards('SponsorPrevMarriage').prevMarriages.map((past) => priorMarriageText(spouse, past));
  const sponsorJobs = sponsor.jobs.map((job) => employmentText(spouse, job));
  const petitions = cards('PrevPetition').prevPetitions.map((petition) => petitionText(spouse, petition));
  const relatives = cards('SeparateRelativePetition').petitionRelatives.map((one) => separatePetitionText(spouse, one));

  const birthDatesOfNames = [birthDatesOfNamesText(cards('TravelAuth'), otherNames, birthDate)];

  const rows: readonly Row[] = [
    [i130, 2, '2', '5', sponsorNames.slice(1)],
    [i130, 2, '2', '14.a-15.b', sponsorAddresses.slice(1)],
    [i130, 3, '2', '22.a-23', sponsorMarriages.slice(1)],
    [i130, 4, '2', '46-49.b', sponsorJobs.slice(shownJobs(sponsor.unemployed))],
    [i130, 5, '4', '1', aNumbers],
    [i130, 5, '4', '5', alienNames.slice(1)],
    [i130, 5, '4', '8', birthDates],
    [i130, 6, '4', '23.a-24', prevMarriages.slice(1).map((marriage) => priorMarriageText(alien, marriage))],
    [i130, 6, '4', '29.a-32', children.slice(4).map((child) => childTextForI130(alien, child))],
    [i130, 8, '5', '2.a-5', petitions.slice(1)],
    [i130, 8, '5', '6.a-7', relatives.slice(2)],

    [i130a, 1, '1', '1', aNumbers],
    [i130a, 1, '1', '6.a-7.b', alienAddresses.slice(1)],
    [i130a, 2, '2', '5-8.b', alienJobs.slice(shownJobs(applicant.unemployed))],
    [i130a, 3, '3', '1-4.b', neverWorkedAbroad ? [`${alien} has never worked outside the United States.`] : []],

    [i485, 1, '1', '2', alienNames.slice(2)],
    [i485, 1, '1', '3', birthDates.slice(2)],
    [i485, 2, '1', '8', citizenships.slice(1)],
    [i485, 2, '1', '5', aNumbers.slice(2)],
    [i485, 4, '1', '18', alienAddresses.slice(1)],
    [i485, 8, '4', '7', applicant.timeline.slice(1).map((activity) => activityText(alien, activity))],
    [i485, 11, '6', '11-18', prevMarriages.slice(1).map((marriage) => marriageTextForI485(alien, marriage))],
    [i485, 12, '7', '1', children.slice(2).map((child) => childTextForI485(alien, child))],
    [i485, 13, '9', '1', [orgExplanation]],
    [i485, 13, '9', '1', orgs.slice(2).map((organization) => organizationText(alien, organization))],
    [i485, 14, '9', '19', [jVisaExplanationIfYes, jVisaExplanationIfNo]],
    [i485, 19, '9', '62', certifications.map((skill) => write`Additional skill:\n${skill}`)],
    [i485, 20, '9', '64', benefits.map(benefitText)],

    [i131, 5, '2', '5', aNumbers],
    [i131, 5, '2', '7', citizenships.slice(1)],
    [i131, 5, '2', '9', birthDates],
    [i131, 5, '2', '2', alienNames.slice(3)],
    [i131, 5, '2', '2', birthDatesOfNames],

    [i765, 1, '2', '2', alienNames.slice(3)],
    [i765, 2, '2', '8', aNumbers],
    [i765, 2, '2', '14', citizenships.slice(2)],
    [i765, 3, '2', '16', birthDates],

    [i864, 3, '3', '3', citizenships.slice(1)],
    [i864, 3, '3', '4', birthDates],
    [i864, 3, '3', '5', aNumbers],
  ];
  for (const [form, page, part, item, texts] of rows) {
    for (const text of texts) mapper.addAdditionalInfo(form.id, text, page, part, item);
  }
  mapHeaders(mapper, cards);
}

/** The pages for such texts are headed with the person whom the form is about. */
function mapHeaders(mapper: LandmarkMapper, cards: Cards): void {
  const { name } = cards('LegalName');
  const number = cards('I94Number').currentANum;
  const sponsorName = cards('SponsorLegalName').name;
  const sponsorNumber = cards('UsCitizenship').currentANum;
  addRows(mapper, {
    i130_additional_entry_sponsor_name: sponsorName,
    i130_additional_entry_sponsor_alien_number: sponsorNumber,
    i130a_additional_entry_alien_name: name,
    i130a_additional_entry_alien_alien_number: number,
    i131_additional_entry_alien_name: name,
    i131_additional_entry_alien_alien_number: number,
    i485_additional_entry_alien_name: name,
    i765_additional_entry_alien_name: name,
    i765_additional_entry_alien_alien_number: number,
    i864_additional_entry_sponsor_name: sponsorName,
    i864_additional_entry_sponsor_alien_number: sponsorNumber,
  });
}
