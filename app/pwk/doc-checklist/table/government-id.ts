import { source, uscisInstructions } from '../../../common/sources';
import type { ChecklistCategory } from '../checklist-rows';
import { applicant, badge, onlyWithI131, onlyWithI765 } from './wording';

const photoId = `${applicant}'s government-issued photo ID`;

const i131PhotoId = `A copy of an official photo identity document showing ${applicant}'s photo, name, and date of birth.`;

const i131Examples = `
  <p>Examples:</p>
  <ul>
    <li>${applicant}'s current Employment Authorization Document, if available</li>
    <li>A valid government-issued driver's license</li>
    <li>Passport identity page</li>
    <li>Form I-551, Permanent Resident Card</li>
    <li>Or any other official identity document</li>
  </ul>
  <p>The copy must <b>clearly</b> show the photo and identity information. Form I-94 Arrival-Departure Record is not acceptable as a photo identity document.</p>
  ${source(uscisInstructions('I-131', 'Page 8'))}`;

const i765PhotoId = `
  <ul>
    <li>If ${applicant} was previously issued an EAD, submit a copy of ${applicant}'s last EAD (front and back).</li>
    <li>If ${applicant} was not previously issued an EAD, submit one of the following:
      <ul>
        <li>A copy of a government-issued identity document (such as a passport) showing ${applicant}'s picture, name, and date of birth;</li>
        <li>A copy of a birth certificate with photo ID;</li>
        <li>A copy of a visa issued by a foreign consulate;</li>
        <li>A copy of a national ID document with photo and/or fingerprint.</li>
      </ul>
      <p>The identity document photocopy must clearly show ${applicant}'s facial features and contain ${applicant}'s biographical information.</p>
    </li>
  </ul>
  ${source(uscisInstructions('I-765', 'Page 25'))}`;

export const governmentId: ChecklistCategory = {
  name: 'governmentId',
  applicable: (ss) => ss.alienIsInUs,
  distribution: { i485: 1 },
  cards: [
    {
      id: 'alienIdI485',
      required: true,
      display: `
        <p>${badge('For Form I-485')} A copy of a government-issued identity document (for example, passport (even if expired), driver’s license, or military identification document) that has ${applicant}'s photograph.</p>
        ${source(uscisInstructions('I-485', 'Page 10'))}`,
      coverLetterName: photoId,
      details: null,
    },
    {
      id: 'alienIdI131Generic',
      requiredIfAvailable: true,
      distribution: { i131: 1 },
      applicable: (ss) => ss.alienIsInUs && ss.TravelAuthComponent.yesNoTravel.isUnanswered,
      display: `<p>${badge('For Form I-131')} ${onlyWithI131} ${i131PhotoId}</p>${i131Examples}`,
      coverLetterName: `${onlyWithI131} ${photoId}`,
      details: null,
    },
    {
      id: 'alienIdI131Specific',
      required: true,
      distribution: { i131: 1 },
      applicable: (ss) => ss.alienIsInUs && ss.TravelAuthComponent.yesNoTravel.isTrue,
      display: `<p>${badge('For Form I-131')} ${i131PhotoId}</p>${i131Examples}`,
      coverLetterName: photoId,
      details: null,
    },
    {
      id: 'alienIdI765Generic',
      requiredIfAvailable: true,
      distribution: { i765: 1 },
      applicable: (ss) => ss.alienIsInUs && ss.WorkAuthComponent.yesNoWork.isUnanswered,
      display: `<p>${badge('For Form I-765')} ${onlyWithI765}</p>${i765PhotoId}`,
      coverLetterName: `${onlyWithI765} ${photoId}`,
      details: null,
    },
    {
      id: 'alienIdI765Specific',
      required: true,
      distribution: { i765: 1 },
      applicable: (ss) => ss.alienIsInUs && ss.WorkAuthComponent.yesNoWork.isTrue,
      display: `<p>${badge('For Form I-765')}</p>${i765PhotoId}`,
      coverLetterName: photoId,
      details: null,
    },
    {
      id: 'alienI765OtherNamesEvidence',
      required: true,
      distribution: { i765: 1 },
      applicable: (ss) =>
        ss.alienIsInUs && ss.WorkAuthComponent.yesNoWork.isTrue && ss.OtherNamesComponent.yesNoOtherName.isTrue,
      display: `
        <p>${badge('For Form I-765')}</p>
        <p>Evidence of any other names ${applicant} has ever used, for example, a birth certificate, marriage certificate, divorce documents, government ID, or passport identity page.</p>
        ${source(uscisInstructions('I-765', 'Page 18'))}`,
      coverLetterName: `${applicant}'s evidence of other names`,
      details: null,
    },
  ],
};
