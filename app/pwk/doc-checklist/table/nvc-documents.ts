import { statePages } from '../../../common/outside-pages';
import { documentFinderPages } from '../document-finder';
import { link, source } from '../../../common/sources';
import type { ChecklistCategory } from '../checklist-rows';
import { applicant, badge, sponsor } from './wording';

const nvcSource = source(link(statePages.collectDocuments, 'Department of State'));

const countryGuides = Object.entries(documentFinderPages)
  .map(([country, page]) => link(page, country))
  .join(', ');

function endOfPriorMarriages(person: string): string {
  return `If ${person} was previously married, submit evidence of the termination of EVERY prior marriage ${person} has had. Your evidence must be an original or certified copy of one of the following documents: FINAL legal divorce decree, death certificate, or annulment papers.`;
}

export const nvcCivilDocuments: ChecklistCategory = {
  name: 'nvcCivilDocuments',
  applicable: (ss) => !ss.alienIsInUs,
  distribution: { nvcCivil: 1 },
  cards: [
    {
      id: 'nvcPassportBioPage',
      required: true,
      distribution: { nvcCivil: 1 },
      display: `A photocopy of the biographic data page of ${applicant}'s currently valid passport. The biographic data page is the page with your photograph, name, date, and place of birth`,
      coverLetterName: 'Passport Biographic Data Page',
      details: `<p>Do not send the passport itself to NVC: ${applicant} needs it to travel.</p>${nvcSource}`,
    },
    {
      id: 'nvcBirthCert',
      required: true,
      display: `${applicant}'s original birth certificate or certified copy`,
      coverLetterName: `${applicant}'s birth certificate`,
      details: `
        <p>Each country has its own requirements. Select the country in the ${link(statePages.documentFinder, 'Department of State Document Finder tool')}, then scroll down to the section "Birth, Death, Burial Certificates".</p>
        <p>Direct links to some popular countries: ${countryGuides}.</p>`,
    },
    {
      id: 'nvcMarriageCert',
      required: true,
      display: `Original marriage certificate/s or certified copies of ${sponsor} and ${applicant}'s marriage`,
      coverLetterName: 'Marriage certificate',
      details: null,
    },
    {
      id: 'nvcPriorMarriageCert',
      requiredIfAvailable: true,
      display: `If ${applicant} has prior marriage(s), provide original marriage certificate/s or certified copies of EVERY prior marriage.`,
      coverLetterName: `${applicant}'s Prior Marriage certificate`,
      details: null,
    },
    {
      id: 'nvcPrevMarriageTermination',
      requiredIfAvailable: true,
      display: `${badge(applicant)} ${endOfPriorMarriages(applicant)}`,
      coverLetterName: `${applicant}'s Prior marriage termination documentation`,
      details: null,
    },
    {
      id: 'nvcSponsorPrevMarriageTermination',
      requiredIfAvailable: true,
      display: `${badge(sponsor, 'primary')} ${endOfPriorMarriages(sponsor)}`,
      coverLetterName: `${sponsor}'s Prior marriage termination documentation`,
      details: null,
    },
    {
      id: 'nvcMilitaryRecords',
      requiredIfAvailable: true,
      display: `If ${applicant} served in the military of any country, provide a photocopy of ${applicant}'s military record`,
      coverLetterName: 'Military Records',
      details: null,
    },
    {
      id: 'nvcCourtRecords',
      requiredIfAvailable: true,
      display: `If ${applicant} was convicted of a crime, provide a certified copy of each court and prison record, even if ${applicant} was later granted amnesty, a pardon, or other act of clemency.`,
      coverLetterName: 'Court and Prison Records',
      details: null,
    },
    {
      id: 'nvcAdditionalDocsByConsulate',
      requiredIfAvailable: true,
      display: 'Additional documents required by the U.S. Embassy/Consulate',
      coverLetterName: 'Additional documents required by consulate',
      details: `
        <p>The embassy or consulate that handles ${applicant}'s case may ask for more documents. Find it in the ${link(statePages.embassies, 'list of U.S. embassies and consulates')}.</p>
        ${nvcSource}`,
    },
  ],
};

const notUnderSixteen = `<p>If ${applicant} is under 16 years old, mark this certificate as "N/A" (not applicable).</p>${nvcSource}`;
const noneFromUs = `<p>You do not need a police certificate from the United States, even if ${applicant} lives or has lived there.</p>${nvcSource}`;

export const nvcPoliceCert: ChecklistCategory = {
  name: 'nvcPoliceCert',
  applicable: (ss) => !ss.alienIsInUs,
  distribution: { nvcCivil: 1 },
  cards: [
    {
      id: 'nvcPoliceCertCitizenCountry',
      requiredIfAvailable: true,
      display: `${badge('Police Certificate 1')} If ${applicant} lived in ${applicant}'s country of nationality for more than 6 months at any time in ${applicant}'s life, then submit a police certificate from ${applicant}'s country of nationality.`,
      coverLetterName: 'Police Certificate for Country of Nationality',
      details: notUnderSixteen,
    },
    {
      id: 'nvcPoliceCertCurrentCountry',
      requiredIfAvailable: true,
      display: `${badge('Police Certificate 2')} If ${applicant} has lived in ${applicant}'s country of current residence (if different from nationality) for more than 6 months, then submit a police certificate from ${applicant}'s country of current residence.`,
      coverLetterName: 'Police Certificate for Country of Current Residence',
      details: notUnderSixteen,
    },
    {
      id: 'nvcPoliceCertOtherCountry',
      requiredIfAvailable: true,
      display: `${badge('Police Certificate 3')} If ${applicant} has ever lived in another country for 12 months or more, and ${applicant} was 16 years or older at the time ${applicant} lived there, then submit a police certificate from this country.`,
      coverLetterName: 'Police Certificate for Previous Country',
      details: noneFromUs,
    },
    {
      id: 'nvcPoliceCertArrestCountry',
      requiredIfAvailable: true,
      display: `${badge('Police Certificate 4')} If ${applicant} was arrested for any reason, regardless of how long ${applicant} lived in that city or country, and no matter what age ${applicant} was, then submit a police certificate from this city and/or country.`,
      coverLetterName: 'Police Certificates for Country with Arrest',
      details: noneFromUs,
    },
  ],
};
