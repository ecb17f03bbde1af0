import { blocksAfterYes, nameLines, type SponsorPart } from '../summary-data';

export const immigrationInfo: SponsorPart = (card, { alien, sponsor: { firstName }, sponsorIsCitizen }) => ({
  title: 'Immigration Info',
  shortTitle: 'Immigration info',
  anchor: 'immigration-info',
  cards: [
    card(
      'UsCitizenshipComponent',
      'us-citizenship-sc',
      `${firstName}'s ${sponsorIsCitizen ? 'U.S. Citizenship' : 'Permanent Resident Status'}`,
      (answers) => [
        ['Citizenship was acquired through', answers.citizenshipChannel],
        [
          `Has ${firstName} obtained a Certificate of Naturalization or a Certificate of Citizenship?`,
          answers.yesNoCertificate,
        ],
        ['Certificate number', answers.certNum],
        ['Certificate place of issuance', answers.certIssuePlace],
        ['Certificate date of issuance', answers.certIssueDate],
        [`${firstName}'s class of admission`, answers.lprClassOfAdmission],
        [`${firstName}'s date of admission`, answers.lprDateOfAdmission],
        [`${firstName}'s city of admission`, answers.lprCityOfAdmission],
        [`${firstName}'s state of admission`, answers.lprStateOfAdmission],
        [
          `Did ${firstName} gain lawful permanent resident status through marriage to a U.S. citizen or lawful permanent resident?`,
          answers.yesNoLprThroughMarriage,
        ],
        [
          `Did ${firstName} gain lawful permanent resident status or citizenship through adoption?`,
          answers.yesNoAdoption,
        ],
        [`${firstName}'s A-number`, answers.currentANum],
        [`${firstName}'s USCIS Online Account Number`, answers.accNum],
      ],
    ),
    card('GreenCardAppComponent', 'green-card-app-sc', `${alien.firstName}'s Green Card application`, (answers) => [
      [
        `At which USCIS office will ${alien.firstName} apply for Green Card?`,
        [
          ['City', answers.greenCardOfficeCity],
          ['State', answers.greenCardOfficeState],
        ],
      ],
      [
        `At which U.S. Embassy or U.S. Consulate will ${alien.firstName} apply for Green Card?`,
        [
          ['City', answers.greenCardEmbassyCity],
          ['Province', answers.greenCardEmbassyProvince],
          ['Country', answers.greenCardEmbassyCountry],
        ],
      ],
      [
        `To ${firstName}'s knowledge, has anyone else other than ${firstName} ever filed a petition for ${alien.firstName}?`,
        answers.prevGreenCardApp,
      ],
    ]),
    card('PrevPetitionComponent', 'prev-petitions-sc', `${firstName}'s previous Green Card petition`, (answers) =>
      blocksAfterYes(answers.yesNoPrevPetition, 'Previous Green Card petition', answers.prevPetitions, (petition) => [
        ...nameLines(petition.alienNamePrevPetition, 'Alien'),
        ['Petition city', petition.prevPetitionCity],
        ['Petition state', petition.prevPetitionState],
        ['Petition date', petition.prevPetitionDate],
        ['Petition result', petition.prevPetitionResult],
      ]),
    ),
    card(
      'SeparateRelativePetitionComponent',
      'other-relative-petitions-sc',
      `${firstName}'s separate petitions for other relatives`,
      (answers) =>
        blocksAfterYes(
          answers.yesNoSeparatePetition,
          'Separate petitions for other relatives',
          answers.petitionRelatives,
          (relative) => [...nameLines(relative.relativeName, 'Alien'), ['Relationship', relative.relativeRelationship]],
        ),
    ),
  ],
});
