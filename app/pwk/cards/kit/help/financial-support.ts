/*
 * Supplies the help texts for the questions about a sponsor's household, income and tax returns.
 * An entry is plain data: a title, or null where the text has no heading of its own, and a body of
 * markup that closes with a source note. The notes are made by nesting calls: an inner call turns
 * a page or a form field into a piece of text, and source combines one or more such pieces. All of
 * this happens once while the module loads, so the exported object holds finished strings and no
 * later step is needed.
 */
import { otherPages } from '../../../../common/outside-pages';
import { link, ownSuggestion, source, uscisForm, uscisInstructions } from '../../../../common/sources';
import type { HelpEntry } from './help-entry';

/**
 * Ready-made citation for currentAnnualIncome, which passes it to source next to the form field.
 * It has to stand above the exported object: the templates there are evaluated as soon as the
 * object is created, and reading a const before its declaration has run throws a ReferenceError.
 */
const incomeRules = link(otherPages.incomeRules, '8 CFR Section 213a.1');
const form1040 = link(otherPages.taxReturnForm, 'IRS, Form 1040');

/**
 * The two counting entries are meant to give numbers that don't overlap: sponsorDependent asks
 * only for people not counted yet. A sponsor with two unmarried children under 21 and a parent,
 * all three on the tax return, enters 2 for the children and 1 for the others, not 3. In
 * mostRecentTaxYear, someone who signs in October 2024 enters 2023. That entry cites ownSuggestion
 * beside the regulation because its second half is advice, not a rule. Keep this split when
 * editing, so that readers can tell the two apart. satisfies checks the shape of the entries while
 * keeping their exact keys.
 */
export const financialSupport = {
  sponsorChildren: {
    title: 'Dependent Children Under 21',
    body: `
      <p>Count the sponsor’s unmarried children under 21, even if they live with someone else.</p>
      <p>Also count the applicant’s children if they live with the sponsor, immigrate as well, or are dependents on the
        sponsor’s tax return.</p>
      <p>You may leave out a child who is an adult by the law of the place where they live, if the sponsor doesn’t list that
        child as a dependent on the tax return.</p>
      ${source(uscisForm('I-864 sponsor_num_children'), uscisInstructions('I-864'))}`,
  },

  sponsorDependent: {
    title: 'Other dependents on most recent Federal income tax return',
    body: `
      <p>Look at the list of dependents on the first page of the sponsor’s last federal tax return. Count everyone there
        whom you haven’t counted yet, such as a parent or an adult child.</p>
      <p>Count them even if they aren’t related to the sponsor or live somewhere else.</p>
      ${source(uscisForm('I-864 sponsor_num_dependents'), uscisInstructions('I-864'))}`,
  },

  supportingImmigrant: {
    title: 'Obligated to support any immigrants',
    body: `
      <p>Has the sponsor ever signed a Form I-864 or I-864EZ for someone else, such as a parent or a former spouse? If that
        person got a Green Card, the sponsor must usually still support them.</p>
      <p>The duty ends only when that person:</p>
      <ul>
        <li>becomes a U.S. citizen,</li>
        <li>can be credited with 40 quarters of work, usually about ten years,</li>
        <li>gives up the Green Card and leaves the United States,</li>
        <li>gets a new Green Card in removal proceedings with another sponsor’s support, or</li>
        <li>dies.</li>
      </ul>
      <p>It also ends when the sponsor dies. A divorce doesn’t end it.</p>
      ${source(uscisInstructions('I-864'), uscisForm('I-864 sponsor_num_other_immigrants_supported'))}`,
  },

  mostRecentTaxYear: {
    title: 'Which tax year is the most recent?',
    body: `
      <p>It is the last full calendar year before the day the sponsor signs Form I-864. Someone who signs in October enters
        the year before.</p>
      <p>Is last year’s return not filed and not due yet, early in the year or because of an extension? Then we suggest one
        of two ways:</p>
      <ul>
        <li>file last year’s return first, and use it, or</li>
        <li>use the return of the year before that, and have the new one ready in case USCIS asks for it. After an extension, also send a copy of Form 4868.</li>
      </ul>
      ${source(link(otherPages.affidavitRules, '8 CFR Section 213a.2'), ownSuggestion)}`,
  },

  totalIncome: {
    title: 'Where to find the total income on Federal income tax returns?',
    body: `
      <p>Look for the words “total income” on the first page of Form 1040. For tax years from 2020 on, that is line 9.</p>
      <p>On an IRS tax return transcript, look for “Total income” as well.</p>
      <p>Enter exactly the amount that you find there. On a joint return it covers both spouses; that is fine.</p>
      ${source(uscisForm('I-864 sponsor_tax_year_1_income'), form1040)}`,
  },

  totalIncomeFromTaxReturn: {
    title: null,
    body: `
      <p>The total income is on the first page of Form 1040, on line 9 for tax years from 2020 on.</p>
      ${source(form1040)}`,
  },

  taxTranscript: {
    title: 'How to get IRS tax transcript?',
    body: `
      <p>A transcript is a summary of a tax return, printed by the IRS. It is free. Ask for a “tax return transcript”, not an
        “account transcript”.</p>
      <ul>
        <li><strong>Online:</strong> sign in at
          ${link(otherPages.taxTranscriptOnline, 'Get Transcript')} and print it at once.</li>
        <li><strong>By mail:</strong> order it on the same page, or call 800-908-9946. It usually comes within 5 to 10 days,
          to the address on the last tax return.</li>
        <li><strong>By form:</strong> send the IRS
          ${link(otherPages.taxTranscriptForm, 'Form 4506-T')}.</li>
      </ul>
      <p>A return that was filed only recently may take some weeks to show up.</p>
      ${source(link(otherPages.taxTranscriptOnline, 'IRS, Get Transcript'))}`,
  },

  whoIsRequiredToFileIncomeTax: {
    title: 'Who is required to file a Federal income tax return?',
    body: `
      <p>It depends on the sponsor’s income, age and filing status in that year. Someone with little income often
        doesn’t have to file. Someone who made a profit of $400 or more from self-employment must.</p>
      <p>U.S. citizens and Green Card holders must count income from all over the world, even while they live
        abroad.</p>
      <p>The IRS has ${link(otherPages.whoMustFileTaxes, 'a short questionnaire')} that
        gives the answer. For an earlier year, the instructions of that year’s Form 1040 have a chart.</p>
      ${source(link(otherPages.taxFilingRules, 'IRS, Publication 501'), uscisInstructions('I-864', 'Page 9'))}`,
  },

  currentAnnualIncome: {
    title: 'Current Individual Annual Income',
    body: `
      <p>This is what the sponsor expects to earn in the current year, before taxes. Count wages, the profit of a business (what is left after expenses), pensions,
        interest and other income that will be on the tax return. Leave out what other people in the household earn.</p>
      ${source(incomeRules, uscisForm('I-864 sponsor_household_income'))}`,
  },
} satisfies Record<string, HelpEntry>;
