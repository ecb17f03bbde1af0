import { otherPages, uscisPages } from '../../../common/outside-pages';
import { link, source, uscisInstructions } from '../../../common/sources';
import { CitizenshipSourceCode } from '../../model/enumerations';
import type { Rule } from '../case-facts';
import type { ChecklistCategory } from '../checklist-rows';
import { sponsor } from './wording';

const { birth, naturalization, parents } = CitizenshipSourceCode;

/** Each way to citizenship has papers of its own. */
const citizenBy =
  (way: CitizenshipSourceCode): Rule =>
  ({ UsCitizenshipComponent: { citizenshipChannel } }) =>
    !citizenshipChannel || citizenshipChannel.citizenshipSource === way;

const withCertificateBy =
  (way: CitizenshipSourceCode): Rule =>
  (ss) =>
    citizenBy(way)(ss) && !ss.UsCitizenshipComponent.yesNoCertificate.isFalse;

export const proofOfCitizenship: ChecklistCategory = {
  name: 'proofOfCitizenship',
  applicable: (ss) => ss.sponsorIsCitizen,
  distribution: { i130: 1 },
  cards: [
    {
      id: 'sponsorBirthCert',
      applicable: citizenBy(birth),
      display: `A copy of ${sponsor}'s birth certificate, issued by a civil registrar, vital statistics office, or other civil authority showing that ${sponsor} was born in the United States`,
      coverLetterName: `${sponsor}'s U.S. birth certificate`,
      details: `<p>If it is lost, the federal government explains ${link(otherPages.vitalDocuments, 'how to get a new copy of a birth certificate')}.</p>`,
    },
    {
      id: 'sponsorNaturalizationCert',
      applicable: withCertificateBy(naturalization),
      display: `A copy of ${sponsor}'s naturalization certificate issued by USCIS or the former Immigration and Naturalization Service (INS)`,
      coverLetterName: `${sponsor}'s U.S. naturalization certificate`,
      details: `<p>If it is lost, USCIS explains ${link(uscisPages.replaceCertificate, 'how to replace a naturalization certificate')}.</p>`,
    },
    {
      id: 'sponsorCertOfCitizenship',
      applicable: withCertificateBy(parents),
      display: `A copy of ${sponsor}'s certificate of citizenship issued by USCIS or the former Immigration and Naturalization Service (INS)`,
      coverLetterName: `${sponsor}'s U.S. certificate of citizenship`,
      details: `<p>If it is lost, USCIS explains ${link(uscisPages.replaceCertificate, 'how to replace a certificate of citizenship')}.</p>`,
    },
    {
      id: 'formFS240',
      applicable: citizenBy(parents),
      display: `A copy of ${sponsor}'s Form FS-240, Consular Report of Birth Abroad (CRBA), issued by a U.S. Embassy or U.S. Consulate`,
      coverLetterName: `${sponsor}'s Form FS-240 Consular Report of Birth Abroad`,
      details: null,
    },
    {
      id: 'sponsorUSPassport',
      display: `A copy of ${sponsor}'s unexpired U.S. passport`,
      coverLetterName: `${sponsor}'s U.S. passport`,
      details: null,
    },
    {
      id: 'sponsorUSConsularStatement',
      applicable: (ss) => ss.sponsorPlaceOfResidenceIsInUs !== true,
      display: `An <b>original</b> statement from a U.S. consular officer verifying that ${sponsor} is a U.S. citizen with a valid passport`,
      coverLetterName: `${sponsor}'s U.S. citizenship statement`,
      details: null,
    },
  ],
};

export const proofOfLpr: ChecklistCategory = {
  name: 'proofOfLpr',
  applicable: (ss) => !ss.sponsorIsCitizen,
  distribution: { i130: 1 },
  cards: [
    {
      id: 'lprCard',
      required: true,
      display: `A copy of the front and back of ${sponsor}'s Permanent Resident Card (also known as a Green Card or a Form I-551)`,
      coverLetterName: `${sponsor}'s proof of lawful permanent resident status`,
      details: `
        <p>If the card has not arrived yet, send copies of two pages of ${sponsor}'s passport: the biographic page, and the page that shows the admission as a permanent resident. Instead of these, you can send other evidence of that status from USCIS or the former INS.</p>
        <p>If the card is lost, USCIS explains ${link(uscisPages.replaceGreenCard, 'how to replace a Green Card')}.</p>
        ${source(uscisInstructions('I-130', 'Page 6'))}`,
    },
  ],
};
