import { otherPages, uscisPages } from '../../../../common/outside-pages';
import { link, source, uscisForm, uscisInstructions } from '../../../../common/sources';
import type { HelpEntry } from './help-entry';

const socialSecurityAdministration = link(otherPages.socialSecurityCard, 'Social Security Administration');

export const aboutApplicant = {
  otherBirthday: {
    title: null,
    body: `
      <p>List every other date of birth the applicant has ever used. An example is a wrong date on an old passport,
        school record or visa application.</p>
      ${source(uscisForm('I-485 alien_has_used_other_date_of_birth'))}`,
  },

  countryOfBirth: {
    title: null,
    body: `
      <p>Enter the country’s name as it was when the applicant was born, even if the name has changed or the country no
        longer exists.</p>
      ${source(uscisInstructions('I-765'))}`,
  },

  citizenship: {
    title: 'Country or Countries of Citizenship or Nationality',
    body: `
      <p>Add every country of which the applicant is a citizen or national today. For most people that is one country.</p>
      <p>Leave out countries where the applicant only lives or used to live, and countries whose citizenship the
        applicant has given up or lost.</p>
      <p>Is the applicant stateless, that is, a citizen of no country? Then enter the country of which the applicant was
        last a citizen or national.</p>
      ${source(uscisForm('I-765 alien_country_of_citizenship_1'), uscisInstructions('I-765'))}`,
  },

  alienSsn: {
    title: 'Social Security Number (SSN)',
    body: `
      <p>A Social Security number has nine digits. It is on the card that the Social Security Administration (SSA)
        issued to the applicant.</p>
      <p>Answer “Yes” if the applicant was ever issued a card, even if it is lost by now. The number stays the same for
        life. You may also find it on a pay statement, a Form W-2 or a tax return.</p>
      <p>A taxpayer number (ITIN) looks similar and begins with 9. It is not a Social Security number. Answer “No” if the
        applicant has nothing else.</p>
      ${source(uscisForm('I-485 alien_socsec_number'), socialSecurityAdministration)}`,
  },

  newSsnCard: {
    title: 'Social Security Card',
    body: `
      <p>Form I-485 can ask the Social Security Administration (SSA) for a card, so that the applicant doesn’t have to
        apply for it separately. There is no fee.</p>
      <ul>
        <li>Without a Social Security number, “Yes” asks the SSA for a number and a card.</li>
        <li>With a number, “Yes” asks for a new card. The number stays the same.</li>
        <li>“No” does no harm. The applicant can still ask the SSA for a card later.</li>
      </ul>
      <p>If you answer “Yes”, also answer “Yes” to the consent question that follows. The SSA can’t issue the card without
        it.</p>
      ${source(uscisForm('I-485 alien_need_socsec_card'), socialSecurityAdministration)}`,
  },

  consentForDisclosure: {
    title: 'Consent for Disclosure',
    body: `
      <p>To issue a card, the Social Security Administration (SSA) needs the applicant’s name, date of birth and a few
        other details from Form I-485. By consenting, the applicant lets USCIS pass them on for this purpose.</p>
      <p>Consent is only needed if the applicant wants a card.</p>
      ${source(uscisForm('I-485 alien_authorize_socsec_card'))}`,
  },

  hispanicDefinition: {
    title: 'Definition for Hispanic or Latino',
    body: `
      <p>Someone whose culture or origin is Cuban, Mexican, Puerto Rican, South or Central American, or otherwise Spanish,
        whatever their race.</p>
      ${source(uscisInstructions('I-485'), uscisInstructions('I-130'))}`,
  },

  raceDefinitions: {
    title: 'Categories and Definitions for Race',
    body: `
      <p>Choose all that apply. Each category is about where a person’s ancestors came from:</p>
      <ul>
        <li><strong>White:</strong> Europe, the Middle East or North Africa.</li>
        <li><strong>Asian:</strong> the Far East, Southeast Asia or the Indian subcontinent, for example China, India,
          Japan, Korea, Pakistan, the Philippines, Thailand or Vietnam.</li>
        <li><strong>Black or African American:</strong> any of the Black racial groups of Africa.</li>
        <li><strong>American Indian or Alaska Native:</strong> the original peoples of North, Central or South America,
          for someone who keeps a tribal affiliation or community attachment.</li>
        <li><strong>Native Hawaiian or Other Pacific Islander:</strong> Hawaii, Guam, Samoa or other Pacific
          islands.</li>
      </ul>
      ${source(uscisInstructions('I-485'), uscisInstructions('I-130'))}`,
  },

  disability: {
    title: 'Individuals with Disabilities and/or Impairments',
    body: `
      <p>USCIS helps people with disabilities to take part in appointments and interviews, for example with a
        sign-language interpreter, a wheelchair-accessible room or an officer who comes to the home.</p>
      <p>This help is free. Ask for it as soon as the appointment notice arrives. Asking doesn’t count against the
        applicant.</p>
      ${source(link(uscisPages.contactCenter, 'USCIS Contact Center'))}`,
  },
} satisfies Record<string, HelpEntry>;
