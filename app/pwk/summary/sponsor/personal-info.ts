import { biographicInfo, otherNames } from '../both-spouses';
import { nameLines, type SponsorPart } from '../summary-data';

export const personalInfo: SponsorPart = (card, { sponsor: { firstName } }) => ({
  title: 'Personal Info',
  shortTitle: 'Personal info',
  anchor: 'personal-info',
  cards: [
    card('SponsorLegalNameComponent', 'full-legal-name-sc', 'Full Legal Name', ({ name }) => nameLines(name)),
    card('SponsorOtherNamesComponent', 'other-names-sc', `${firstName}'s Other Names`, otherNames),
    card('SponsorBasicInfoComponent', 'basic-info-sc', `${firstName}'s Basic Info`, (answers) => [
      ['Sex', answers.gender],
      ['Date of birth', answers.birthDate],
      ['Country of birth', answers.countryOfBirth],
      ['State/province of birth', answers.stateOfBirth],
      ['City/town/village of birth', answers.cityOfBirth],
      ['U.S. Social Security Number', answers.ssn],
      ['Daytime phone number', answers.phoneNumber],
      ['Mobile phone number', answers.sponsorMobile],
      ['Email address', answers.sponsorEmail],
      [`Is ${firstName} on active duty in the U.S. Armed Forces or U.S. Coast Guard?`, answers.yesNoMilitary],
    ]),
    card('SponsorBiographicInfoComponent', 'biographic-info-sc', `${firstName}'s Biographic Info`, biographicInfo),
  ],
});
