import { isLeafyNull, type Leaf } from '../../model/answer-value';
import type { Address } from '../../model/values/address';
import type { MyDate } from '../../model/values/my-date';
import { Name } from '../../model/values/name';
import { type AdditionalInfoValue, formatAdditionalInfo as write } from '../additional-info';
import { fullName } from '../write-answer';
import { relationshipOf } from './applicant';
import type { Activity } from './activity-timeline';
import { type Card, endOf, goesOn, isAnswered, isFilledIn, isNo, isYes, valueOf } from '../../facts/cards';
import { endOfJob, type Job } from './jobs';
import { endOfBenefit } from './petitions-and-public-charge';

// What the additional-information pages say; `who` is the given name of the person whom a text is about.

const partsOf = (name: Leaf<Name>): Name => (isLeafyNull(name) ? Name.Empty : name);
const fullNameOf = (name: Leaf<Name>): string => fullName(partsOf(name));

export const givenName = (name: Leaf<Name>, otherwise: string): string =>
  partsOf(name).first?.trim() || partsOf(name).last?.trim() || otherwise;

/** A heading, and a line for each answer. */
const list = (heading: string, answers: Readonly<Record<string, AdditionalInfoValue>>): string =>
  heading +
  Object.entries(answers)
    .map(([label, answer]) => write`\n- ${label}: ${answer}`)
    .join('');

function nameAnswers(name: Leaf<Name>, prefix = '') {
  const { first, middle, last } = partsOf(name);
  return { [`${prefix}First Name`]: first, [`${prefix}Middle Name`]: middle, [`${prefix}Last Name`]: last };
}

/** An incomplete address is written as far as it goes. */
function addressLines(address: Leaf<Address>): string {
  if (isLeafyNull(address)) return '';
  const given = [address.address, address.unit?.trim(), address.city, address.state, address.writtenPostalCode].filter(
    Boolean,
  );
  return address.formatPlain() || (given.length ? [...given, address.country].filter(Boolean).join(', ') : '');
}

export const otherNameText = (who: string, { first, middle, last }: Name): string =>
  list(`${who}'s additional other name:`, { 'First name': first, 'Middle name': middle, 'Last name': last });

export const addressText = (who: string, stay: Card<'FiveYearAddress'>['prevAddresses'][number]): string =>
  list(write`${who}'s additional physical address:\n${addressLines(stay.address)}`, {
    'Move in date': stay.moveInDate,
    'Move out date': stay.moveOutDate,
  });

interface PriorMarriage {
  readonly priorSpouseName: Leaf<Name>;
  readonly formerMarriageEndDate: Leaf<MyDate>;
}
export const priorMarriageText = (who: string, marriage: PriorMarriage): string =>
  list(`${who}'s additional prior marriage:`, {
    ...nameAnswers(marriage.priorSpouseName, 'Prior Spouse '),
    'Date Marriage Ended': marriage.formerMarriageEndDate,
  });

export const employmentText = (who: string, job: Job): string =>
  list(`${who}'s additional employment:`, {
    'Employer name': job.employerName,
    Address: addressLines(job.employerAddress),
    Occupation: job.occupation,
    'Start date': job.jobStartDate,
    'End date': endOfJob(job),
  });

type Child = Card<'AlienChildren'>['children'][number];

export const childTextForI130 = (who: string, child: Child): string =>
  list(`${who}'s additional child:`, {
    ...nameAnswers(child.childName),
    Relationship: relationshipOf(child, 'Child'),
    'Birth date': child.childBirthDate,
    'Birth country': child.childBirthCountry,
  });

export const childTextForI485 = (who: string, child: Child): string =>
  list(`${who} has an additional child:`, {
    'Child name': fullNameOf(child.childName),
    'A-number': child.childANum,
    'Birth date': child.childBirthDate,
    'Birth country': child.childBirthCountry,
    [`Relationship to ${who}`]: child.relationship,
  }) + write`\n- Is this child applying with ${who}? ${isAnswered(child.isApplying) ? child.isApplying : null}`;

export function petitionText(who: string, petition: Card<'PrevPetition'>['prevPetitions'][number]): string {
  const place = petition.prevPetitionPlace;
  return list(`${who}'s additional previous petition:`, {
    ...nameAnswers(petition.alienNamePrevPetition),
    'City/Town': isLeafyNull(place) ? null : place.city,
    State: isLeafyNull(place) ? null : place.state,
    'Date filed': petition.prevPetitionDate,
    Result: petition.prevPetitionResult,
  });
}

type Relative = Card<'SeparateRelativePetition'>['petitionRelatives'][number];
export const separatePetitionText = (who: string, relative: Relative): string =>
  list(`${who}'s additional separate petition:`, {
    ...nameAnswers(relative.relativeName),
    Relationship: relative.relativeRelationship,
  });

export const benefitText = (benefit: Card<'PublicCharge2022'>['meansTestedPublicBenefits'][number]): string =>
  write`Means-Tested Public Benefit Received: ${benefit.mtpbName}
Start Date: ${benefit.mtpbStartDate}
End Date: ${endOfBenefit(benefit)}
Dollar Amount: ${benefit.mtpbAmount}
Reason: ${benefit.mtpbReason}`;

export function activityText(who: string, activity: Activity): string {
  const { kind, name, occupation, start, end, sourceOfSupport } = activity;
  const address = addressLines(activity.address);
  const support = { 'Source of financial support during unemployment': sourceOfSupport };
  const span = { 'Start date': start, 'End date': end };
  switch (kind) {
    case 'job':
      return list(`${who} was employed by:`, {
        'Employer name': name,
        Address: address,
        Occupation: occupation,
        ...span,
      });
    case 'school':
      return list(`${who} was a student at:`, { 'School name': name, Address: address, ...span });
    case 'unemployment':
      return list(`${who} was unemployed:`, { ...span, ...support });
    case 'retirement':
      return list(`${who} is retired:`, { 'Start date': start, ...support });
  }
}

type Marriage = Card<'PrevMarriage'>['prevMarriages'][number];

function endingOf(marriage: Marriage): string | null {
  switch (valueOf(marriage.priorSpouseMarriageEndReason)) {
    case 'divorced':
      return 'in divorce';
    case 'deceased':
      return write`when ${fullNameOf(marriage.priorSpouseName)} deceased`;
    case 'annulled':
      return 'when their marriage was annulled';
    case 'other':
      return write`because ${marriage.priorSpouseMarriageEndReasonOther}`;
    default:
      return null;
  }
}

export function marriageTextForI485(who: string, marriage: Marriage): string {
  const { priorSpouseCountryOfCitizenship, priorSpouseCountryOfBirth, formerSpouseBirthDate } = marriage;
  const { cityOfFormerMarriage, stateOfFormerMarriage, countryOfFormerMarriage } = marriage;
  const { cityOfMarriageEnd, stateOfMarriageEnd, countryOfMarriageEnd } = marriage;
  const spouse = fullNameOf(marriage.priorSpouseName);
  return [
    write`${who} was previously married to ${spouse}, a citizen of ${priorSpouseCountryOfCitizenship}`,
    write` born in ${priorSpouseCountryOfBirth} on ${formerSpouseBirthDate}.\n`,
    write`They were married on ${marriage.formerMarriageDate}`,
    write` in ${cityOfFormerMarriage}, ${stateOfFormerMarriage}, ${countryOfFormerMarriage}.\n`,
    write`This marriage ended on ${marriage.formerMarriageEndDate}`,
    write` in ${cityOfMarriageEnd}, ${stateOfMarriageEnd}, ${countryOfMarriageEnd} ${endingOf(marriage)}.\n`,
  ].join('');
}

type Organization = Card<'Organization'>['orgs'][number];

export const endOfMembership = ({ orgStartDate, orgEndDate, isCurrentOrg }: Organization) =>
  endOf(goesOn(orgStartDate, orgEndDate, isCurrentOrg), orgEndDate);

export const organizationText = (who: string, organization: Organization): string =>
  list(`${who}'s additional organization:`, {
    'Organization name': organization.orgName,
    Place: write`${organization.orgCity}, ${organization.orgState}, ${organization.orgCountry}`,
    'Nature of Group': organization.orgNature,
    'Involvement in Group': organization.involvement,
    From: organization.orgStartDate,
    To: endOfMembership(organization),
  });

/** The birth dates that go with the other names: the same one or, after a Yes, as the applicant explains it. */
export function birthDatesOfNamesText(
  travel: Card<'TravelAuth'>,
  otherNames: readonly Name[],
  birthDate: Leaf<MyDate>,
): string {
  if (isYes(travel.yesNoEverUsedOtherBirthdateForOtherNames)) return valueOf(travel.otherBirthdateExplanation) ?? '';
  if (!isNo(travel.yesNoEverUsedOtherBirthdateForOtherNames) || isLeafyNull(birthDate)) return '';
  return otherNames
    .filter(isFilledIn)
    .map((name) => write`Birthdate for the name "${fullName(name)}" was ${birthDate}`)
    .join('\n');
}
