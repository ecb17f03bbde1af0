import type { ApplicantPart } from '../summary-data';

export const authorizations: ApplicantPart = (card, { alien: { firstName, fullName } }) => ({
  title: 'Authorizations',
  shortTitle: 'Authorizations',
  anchor: 'authorizations',
  cards: [
    card('WorkAuthComponent', 'work-auth-sc', 'Work in the U.S.', (answers) => [
      [`Does ${firstName} want to apply for an Employment Authorization Document (Form I-765)?`, answers.yesNoWork],
      [`Has ${firstName} ever applied for employment authorization from USCIS before?`, answers.yesNoPrevAuth],
    ]),
    card('TravelAuthComponent', 'travel-outside-the-us-sc', 'Travel outside the U.S.', (answers) => [
      [`Does ${firstName} want to apply for an Advance Parole Document (Form I-131)?`, answers.yesNoTravel],
      [
        'Information about the plan for the first trip',
        [
          ['Date of intended departure', answers.departureDate],
          ['Purpose of trip', answers.travelPurposeOfTrip],
          [`List of countries that ${firstName} intends to visit`, answers.travelCountriesIntendedToVisit],
          [`Does ${firstName} intend to use this document for more than one trip?`, answers.yesNoMultiTravel],
          ['Expected length of trip', answers.tripLength],
        ],
      ],
      [`Has ${firstName} ever before been issued a Reentry Permit or Refugee Travel Document?`, answers.yesNoPermit],
      [
        `Does ${firstName} hold status as a refugee, was ${firstName} paroled as a refugee, or is ${firstName} a lawful permanent resident as a direct result of being a refugee?`,
        answers.yesNoRefugeeStatus,
      ],
      ['eMedical U.S. Parolee ID (USPID), if any', answers.eMedicalParoleeId],
      [
        `Has ${firstName} been in any exclusion, deportation, removal, or rescission proceedings?`,
        answers.yesNoProceeding131,
      ],
      [`Has ${firstName} ever been issued an Advance Parole Document?`, answers.yesNoEverIssuedAdvanceParoleDocument],
      [
        `Information about the last Advance Parole Document issued to ${firstName}`,
        [
          ['Date issued', answers.alienPreviousAdvanceParoleIssueDate],
          ['Disposition', answers.alienPreviousAdvanceParoleDisposition],
        ],
      ],
      [
        `Has ${firstName} ever used a name other than ${fullName} AND used a different date of birth with that name?`,
        answers.yesNoEverUsedOtherBirthdateForOtherNames,
      ],
      [
        `List of ${firstName}'s other names used and the date of birth used with each name:`,
        answers.otherBirthdateExplanation,
      ],
    ]),
  ],
});
