import { otherPages, uscisPages } from '../../../../common/outside-pages';
import { link, ownSuggestion, source, uscisForm, uscisInstructions } from '../../../../common/sources';
import { picture, type HelpEntry } from './help-entry';

const greenCard = link(uscisPages.greenCard, 'USCIS, Green Card');

export const aboutSponsor = {
  sponsorSsn: {
    title: 'Social Security Number (SSN)',
    body: `
      <p>Form I-864 requires the sponsor’s Social Security number. It has nine digits and is on the sponsor’s Social
        Security card, and often on a Form W-2 or a tax return.</p>
      <p>A sponsor without a number must get one before sending the forms. The
        ${link(otherPages.socialSecurityCard, 'Social Security Administration')} explains how.</p>
      ${source(uscisForm('I-864 sponsor_socsec_number'))}`,
  },

  militaryService: {
    title: null,
    body: `
      <p>Active duty means full-time service in the Army, Marine Corps, Navy, Air Force, Space Force or Coast Guard. Duty
        only for training, as in the Reserves or the National Guard, doesn’t count. A sponsor on active duty needs less
        income.</p>
      ${source(uscisInstructions('I-864', 'Page 11'))}`,
  },

  countryOfDomicile: {
    title: "Sponsor's Country Of Domicile",
    body: `
      <p class="mi-content title"><strong>What is a country of domicile?</strong></p>
      <p>It is the country where the sponsor has their main home and intends to keep it for the foreseeable future. A sponsor
        who lives in the United States and plans to stay can answer “Yes”.</p>
      <p class="mi-content title"><strong>What if the sponsor lives abroad?</strong></p>
      <p>The answer can still be “Yes” if the sponsor:</p>
      <ul>
        <li>is abroad only for a time and has kept close ties to the United States, such as a home, a bank account or a
          voter registration,</li>
        <li>works abroad for the U.S. government, or for certain U.S. companies and organizations, or</li>
        <li>will move back to the United States no later than the applicant arrives, and can show steps toward it, such as
          a lease, a job offer or a school for the children.</li>
      </ul>
      ${source(link(otherPages.incomeRules, '8 CFR Section 213a.1'), uscisInstructions('I-864'))}
      <div class="alert alert-info" role="alert">
        <i class="fas fa-lightbulb" aria-hidden="true"></i>
        <strong>PetitionWorks suggestion:</strong> a sponsor who lives abroad should begin to collect proof of these ties or
        plans now. The document checklist will ask for it.
      </div>`,
  },

  citizenshipTypes: {
    title: 'Types of citizenship',
    body: `
      <ul>
        <li><strong>Birth in the United States:</strong> the sponsor was born in one of the states, in Washington, D.C., or in
          Puerto Rico, Guam, the U.S. Virgin Islands or the Northern Mariana Islands.</li>
        <li><strong>Naturalization:</strong> the sponsor applied for citizenship, usually after years with a Green Card, and
          took the oath.</li>
        <li><strong>Parents:</strong> the sponsor was born abroad to a U.S. citizen, or became a citizen as a child when a
          parent was one or became one.</li>
      </ul>
      ${source(link(uscisPages.citizenship, 'USCIS, Citizenship'), uscisForm('I-130 sponsor_citizenship_type'))}`,
  },

  naturalizationCert: {
    title: 'Certificate of Naturalization & Certificate of Citizenship',
    body: `
      <p>Answer “Yes” if the sponsor has one of these two papers:</p>
      <ul>
        <li>A <strong>Certificate of Naturalization</strong> is handed to people who became citizens by applying and taking
          the oath.</li>
        <li>A <strong>Certificate of Citizenship</strong> goes to people who became citizens through their parents and asked
          for proof of it with Form N-600.</li>
      </ul>
      <p>A U.S. passport, a birth certificate and a Consular Report of Birth Abroad are neither of them.</p>
      <p>The certificate number is printed in red at the top right. It is not the A-number.</p>
      ${source(uscisInstructions('N-600'), uscisForm('I-130 sponsor_has_natcert'))}`,
  },

  sponsorANum: {
    title: "Sponsor's Alien registration number",
    body: `
      <p>Green card holders and most naturalized citizens have an A-number: the letter A with seven to nine digits.
        If it has fewer than nine digits, write zeros in front: A12345678 becomes 012345678. Citizens born in the United
        States have none. Then leave this field empty.</p>
      <p>It is on the front of the Green Card, as “USCIS#” or, on older cards, as “A#”. On a Certificate of Naturalization it
        is the “USCIS Registration No.”.</p>
      ${picture('lpr-card-annotations/permanent-resident-a-num-1.png', 'A sample of the current Green Card. The number after “USCIS#” is marked.')}
      ${picture('lpr-card-annotations/permanent-resident-a-num-2.png', 'A sample of a Green Card from 2010 to 2017. The number after “USCIS#” is marked.')}
      ${picture('lpr-card-annotations/permanent-resident-a-num-3.png', 'A sample of a Green Card from before 2010. The number after “A#” is marked.')}
      ${source(greenCard, ownSuggestion)}`,
  },

  lprClassOfAdmission: {
    title: "The Permanent Resident Sponsor's Class of Admission",
    body: `
      <p>This is the code for how the sponsor became a permanent resident (Green Card holder), such as IR1, F24 or DV1.
        It is on the front of the Green Card under “Category”.</p>
      ${source(uscisForm('I-130 sponsor_class_of_admission'), ownSuggestion)}`,
  },

  lprDateOfAdmission: {
    title: "The Permanent Resident Sponsor's Date of Admission",
    body: `
      <p>This is the day the sponsor became a permanent resident (Green Card holder). It is on the front of the Green
        Card after “Resident Since”.</p>
      <p>Don’t enter the day of the last trip home, or the date on which the card expires.</p>
      ${source(uscisForm('I-130 sponsor_date_of_admission'), ownSuggestion)}`,
  },

  lprPlaceOfAdmission: {
    title: "The Permanent Resident Sponsor's Place of Admission",
    body: `
      <p>If the sponsor arrived with an immigrant visa, enter the city and state of the airport or border crossing on that
        day.</p>
      <p>If the sponsor got the Green Card while in the United States, we suggest the city and state of the USCIS office that
        approved it.</p>
      ${source(uscisForm('I-130 sponsor_city_of_admission'), ownSuggestion)}`,
  },
} satisfies Record<string, HelpEntry>;
