/*
 * Explains the terms and numbers that come up when an applicant describes their immigration past,
 * from registration numbers to earlier petitions, visas and grounds that may stand in the way. The
 * entries are static data: templates join the text with links, source notes and, where the answer
 * can turn on legal detail, the shared askLawyer paragraph. That paragraph comes in complete from
 * the help-entry module, which therefore has to load before this one; the import takes care of
 * that. The bodies are markup shown as it stands, so whatever is put into a template must already
 * be valid markup.
 */
import { otherPages, statePages, uscisPages } from '../../../../common/outside-pages';
import { stateDepartmentVisaSite } from '../../../../common/outside-sites';
import { link, ownSuggestion, source, uscisForm, uscisInstructions } from '../../../../common/sources';
import { askLawyer, type HelpEntry } from './help-entry';

/**
 * Citation used under the first part of aNum. That entry calls source twice: once with this link,
 * for what the number is and where to find it, and once with ownSuggestion, for the advice about
 * an expired work permit. Merging the two calls would make the advice look as if the glossary
 * backed it. The const must stay above the exported object, whose templates read it as soon as the
 * module runs.
 */
const glossary = link(uscisPages.glossary, 'USCIS Glossary');
/**
 * This is the bare page, not a finished link like the constant above it. jVisa and jVisaWaiver
 * both lead to it but with different words, “the State Department’s waiver pages” and “how to
 * apply for a waiver”, so each calls link itself with its own wording. Putting a finished link
 * here instead would pass markup to link where a page address is expected. Keeping the page in one
 * place means that both entries lead to the same address after a change.
 */
const waiverPage = statePages.exchangeVisitorWaiver;

/**
 * The number formats described here are instructions to the reader; nothing in this object checks
 * or converts input. For aNum the letter is dropped and zeros are added in front up to nine
 * digits: A1234567 becomes 001234567. For sevisNum only the N is dropped, so N0012345678 is
 * entered as 0012345678 with its zeros kept. Entries with a null title have no heading, and code
 * that shows a title has to allow for that. visaWaiver writes its anchor by hand, so that address
 * goes straight into a quoted attribute. petitionDefinition passes two form fields to a single
 * uscisForm call.
 */
export const immigrationHistory = {
  aNum: {
    title: "Applicant's Alien registration number",
    body: `
      <p>The Alien registration number, or A-number, is the letter A with seven to nine digits. The government files a
        person’s immigration papers under it. If it has fewer than nine digits, write zeros in front: A12345678 becomes
        012345678.</p>
      <p>Many applicants don’t have one yet. Someone who only ever had a visitor or work visa usually has none. Then leave
        this field empty.</p>
      <h3>Where to find it</h3>
      <ul>
        <li>on a work permit (EAD), as “USCIS#” or “A#”,</li>
        <li>on letters from USCIS or an immigration court, next to “A-Number” or “File Number”,</li>
        <li>on an immigrant visa or an earlier Green Card.</li>
      </ul>
      ${source(glossary)}
      <h3>What if the work permit has expired?</h3>
      <p>The form instructions don’t say whether to give its number. We suggest that you do: an A-number belongs to the
        person, not to the card.</p>
      ${source(ownSuggestion)}`,
  },

  prevANum: {
    title: null,
    body: `
      <p>List every other A-number the applicant has ever used or been given. Form I-485 asks for all of them.</p>
      ${source(uscisForm('I-485 alien_has_other_alien_number'))}`,
  },

  uscisOnlineAccNum: {
    title: 'USCIS Online Account Number',
    body: `
      <p>This number has twelve digits. People who filed a form on the USCIS website have one. USCIS also gives one to some
        people who filed on paper, and tells them in a letter.</p>
      <p>Look for it in that letter (“USCIS Account Access Notice”) or in the profile of the online account.</p>
      <p>It is not an A-number, and it is not the receipt number of a case. No online account? Leave this field empty.</p>
      ${source(uscisForm('I-485 alien_uscis_number'), uscisInstructions('I-765'))}`,
  },

  sevisNum: {
    title: 'Student and Exchange Visitor Information System (SEVIS) number',
    body: `
      <p>SEVIS is the system in which the government keeps track of foreign students and exchange visitors.</p>
      <p>The number is the letter N and ten digits. It is printed near the top of Form I-20 (students) or Form DS-2019
        (exchange visitors). Enter the digits only.</p>
      <p>If the applicant never had one of these forms, leave this field empty.</p>
      ${source(uscisForm('I-765 alien_sevis_number'), link(otherPages.exchangeVisitorHelp, 'U.S. Immigration and Customs Enforcement'))}`,
  },

  petitionDefinition: {
    title: 'What is a petition?',
    body: `
      <p>A petition asks the government to let a person immigrate, or to recognize that they may. Usually a relative or an
        employer files it for the person. The form instructions don’t define the word. These petitions may be meant:</p>
      <ul>
        <li>Form I-130, for a relative,</li>
        <li>Form I-129F, for a fiancé(e),</li>
        <li>Form I-140, for a worker,</li>
        <li>Form I-360, for widows, widowers and special immigrants,</li>
        <li>Form I-526 or I-526E, for an investor.</li>
      </ul>
      <p>The Form I-130 you’re preparing now doesn’t count.</p>
      <p>Form I-130 asks whether anyone else has filed a petition for the applicant, and whether the sponsor has filed
        one before, for the applicant or for anyone else.</p>
      ${source(uscisForm('I-130 alien_has_been_petitioned', 'I-130 sponsor_has_prev_petition'), ownSuggestion)}`,
  },

  jVisa: {
    title: 'J Visa Two-Year Foreign Residence Requirement',
    body: `
      <p>Some J-1 exchange visitors, and the J-2 family members who came with them, must live in their home country for two
        years before they can get a Green Card, unless they get a waiver, or a letter from the State Department that
        recommends one. The rule applies if:</p>
      <ul>
        <li>a government or an international organization helped to pay for the program,</li>
        <li>the home country needs the exchange visitor’s skills, by the State Department’s skills list, or</li>
        <li>the exchange visitor came for medical training as a doctor.</li>
      </ul>
      <h3>How to find out</h3>
      <ul>
        <li>Look at the J visa in the passport and at Form DS-2019. Both usually say whether the rule applies, but they can
          be wrong.</li>
        <li>Ask the organization that sponsored the exchange program.</li>
        <li>Take the short online survey on ${link(waiverPage, 'the State Department’s waiver pages')}.</li>
        <li>Still unsure? The State Department can decide it in a letter, called an advisory opinion. Form I-485 doesn’t
          require that letter.</li>
      </ul>
      ${askLawyer}
      ${source(link(statePages.exchangeVisitors, 'U.S. Department of State, Exchange Visitor Visa'))}`,
  },

  jVisaWaiver: {
    title: null,
    body: `
      <p>The State Department explains
        ${link(waiverPage, 'how to apply for a waiver')}.</p>`,
  },

  immigrantVisa: {
    title: null,
    body: `
      <p>An immigrant visa is for moving to the United States for good. Visitor, student and work visas are nonimmigrant
        visas and don’t count here. The
        ${link(statePages.visaCategories, 'directory of visa categories')} lists
        both kinds.</p>
      ${source(link(stateDepartmentVisaSite, 'U.S. Department of State'))}`,
  },

  visaWaiver: {
    title: null,
    body: `The program lets citizens of some countries visit for up to 90 days without a visa, with an online permission
      called ESTA. See the
      <a href="${statePages.visaWaiverProgram}">State Department’s page on the Visa Waiver Program</a>.`,
  },

  lawfulStatueCitizenSpouse: {
    title: 'Frequently Asked Questions',
    body: `
      <h3>Can the spouse of a U.S. citizen apply after their status has run out?</h3>
      <p>Often, yes. For the spouse of a citizen, a stay past the date on the I-94 or work without permission doesn’t by
        itself rule out a Green Card. The applicant must usually have been inspected and admitted or paroled on the last
        arrival.</p>
      <h3>Does the same hold for the spouse of a permanent resident?</h3>
      <p>Usually not. That applicant must in general have kept a lawful status the whole time.</p>
      ${askLawyer}
      ${source(link(uscisPages.barsToAdjustmentExceptions, 'USCIS Policy Manual, Volume 7, Part B, Chapter 8'))}`,
  },

  ina245i: {
    title: 'Adjustment Based on INA Section 245(i)',
    body: `
      <p>This old rule helps some people who could otherwise not apply from inside the United States, for example because
        they entered without inspection. They pay an extra $1,000 and file Supplement A with Form I-485.</p>
      <p>It is open only to people for whom a petition or labor certification was filed by April 30, 2001. Most applicants
        don’t need it.</p>
      ${askLawyer}
      ${source(link(uscisPages.adjustmentSupplementA, 'USCIS, Supplement A to Form I-485'))}`,
  },

  approvedI140: {
    title: 'What is a Form I-140?',
    body: `
      <p>Form I-140 is the petition with which an employer asks for a Green Card for a worker. Some workers with
        extraordinary ability file it themselves. USCIS confirms the approval with a notice on Form I-797.</p>
      ${source(link(uscisPages.workerPetition, 'USCIS, Form I-140'))}`,
  },

  medicalConditionClass: {
    title: 'What is a Class A or Class B medical condition?',
    body: `
      <p>The doctor who does the immigration medical exam records both on Form I-693.</p>
      <ul>
        <li><strong>Class A</strong> conditions can stand in the way of a Green Card, for example untreated infectious
          tuberculosis or drug addiction. Many can be treated, or a waiver may be possible.</li>
        <li><strong>Class B</strong> conditions are serious or lasting illnesses or disabilities that don’t by themselves
          stand in the way.</li>
      </ul>
      ${source(link(uscisPages.healthGrounds, 'USCIS Policy Manual, Volume 8, Part B'))}`,
  },
} satisfies Record<string, HelpEntry>;
