import { otherPages, uscisPages } from '../../../../common/outside-pages';
import { link, source, uscisInstructions } from '../../../../common/sources';
import { askLawyer, type HelpEntry } from './help-entry';

export const publicChargeManual = link(uscisPages.publicChargeAppendix, 'USCIS Policy Manual, Volume 8, Part G');

const definitionOfChild = link(otherPages.immigrationDefinitions, 'INA 101(b)(1)');

export const applicantsHousehold = `
  <p>Count the applicant and, if they live with the applicant:</p>
  <ul>
    <li>the spouse,</li>
    <li>the parents,</li>
    <li>unmarried brothers and sisters under 21,</li>
    <li>children.</li>
  </ul>
  <p>Also count, wherever they live:</p>
  <ul>
    <li>everyone else whom the applicant lists as a dependent on a federal income tax return,</li>
    <li>everyone who lists the applicant as a dependent on theirs.</li>
  </ul>
  <p>Count each person once.</p>`;

export const publicCharge = {
  publicChargeHouseholdSize: {
    title: "How to calculate the applicant's household size",
    body: `
      ${applicantsHousehold}
      ${source(publicChargeManual)}
      <h3>Who is a “child” here?</h3>
      <p>An unmarried person under 21 who is the applicant’s</p>
      <ul>
        <li>biological child, whether or not the parents were married,</li>
        <li>stepchild, if the marriage that made them one took place before the child turned 18, or</li>
        <li>adopted child, as a rule if the adoption took place before the child turned 16.</li>
      </ul>
      <p>The law has more details, especially for adoption and for fathers who weren’t married to the mother.</p>
      ${source(definitionOfChild)}`,
  },

  publicChargeHouseholdIncome: {
    title: "Applicant's annual household income",
    body: `
      <p>Add up what everyone in the applicant’s household earns in a year. Use the household you counted in the question
        before.</p>
      <h3>Count</h3>
      <ul>
        <li>wages, the profit of a business, and pensions, also if they appear on no tax form,</li>
        <li>regular money from outside the household, such as alimony or child support,</li>
        <li>cash benefits that someone earned by working, such as Social Security retirement or unemployment
          benefits.</li>
      </ul>
      <h3>Don’t count</h3>
      <ul>
        <li>means-tested public benefits, such as Supplemental Security Income,</li>
        <li>income from illegal activities.</li>
      </ul>
      ${source(uscisInstructions('I-485', 'Page 8'), publicChargeManual)}`,
  },

  publicChargeAssets: {
    title: "Total value of Applicant's household assets",
    body: `
      <p>Add up what the people in the applicant’s household own: money in bank accounts, stocks and bonds, homes and land,
        and other things of value.</p>
      <p>Form I-485 doesn’t spell out which assets count. Form I-864 does for its own purpose, and can serve as a guide. By
        its rule an asset:</p>
      <ul>
        <li>can be turned into cash within a year without hardship or great loss,</li>
        <li>counts with its value less what is still owed on it,</li>
        <li>is not the household’s only car.</li>
      </ul>
      <p>You don’t have to send proof of the assets with the application.</p>
      ${askLawyer}
      ${source(uscisInstructions('I-485'), uscisInstructions('I-864'))}`,
  },

  publicChargeLiabilities: {
    title: "Total value of Applicant's household liabilities",
    body: `
      <p>Add up what the people in the applicant’s household owe. Count both kinds of debt:</p>
      <ul>
        <li><strong>Secured</strong> by something the lender could take, such as a home or a car: mortgages and car
          loans.</li>
        <li><strong>Unsecured:</strong> credit card balances, student and personal loans, and alimony or child support still
          to be paid.</li>
      </ul>
      ${askLawyer}
      ${source(uscisInstructions('I-485'), publicChargeManual)}`,
  },

  publicChargeCertifications: {
    title:
      "Applicant's certifications, licenses, skills obtained through work experience, and educational certificates",
    body: `
      <p>List what helps the applicant to find and keep work. School and university are not the only things that count.
        Examples:</p>
      <ul>
        <li>a trade or professional license, such as nurse, electrician or truck driver,</li>
        <li>a certificate from a course, such as bookkeeping or first aid,</li>
        <li>skills learned on the job, such as cooking, carpentry, programming or looking after children,</li>
        <li>languages, English included.</li>
      </ul>
      <p>Certificates from other countries count as well. Immigration legal networks, such as
        ${link(otherPages.legalImmigrationNetwork, 'CLINIC')}, publish more advice on the public charge questions.</p>
      ${askLawyer}
      ${source(uscisInstructions('I-485'), publicChargeManual)}`,
  },

  publicChargeEverReceivedBenefits: {
    title: 'Means-tested public benefits',
    body: `
      <p>A benefit is <strong>public</strong> if a government pays for it. It is <strong>means-tested</strong> if only people
        with little income or few assets can get it.</p>
      <h3>Examples</h3>
      <ul>
        <li>Supplemental Security Income (SSI),</li>
        <li>Temporary Assistance for Needy Families (TANF) and state or local cash assistance,</li>
        <li>food assistance (SNAP, “food stamps”),</li>
        <li>Medicaid,</li>
        <li>housing assistance for people with low incomes.</li>
      </ul>
      <h3>Not means-tested</h3>
      <ul>
        <li>Social Security retirement and unemployment benefits, which people earn by working,</li>
        <li>public schools.</li>
      </ul>
      <h3>How earlier benefits count</h3>
      <p>Of the benefits received before September 18, 2026, USCIS weighs only two kinds: cash assistance for income
        maintenance, and long-term institutionalization at government expense. Of those received later, it weighs all
        means-tested public benefits. A benefit is one factor among several. It doesn’t decide the case by itself.</p>
      <h3>Two words to know</h3>
      <ul>
        <li><strong>Government:</strong> any U.S. government, whether federal, state, Tribal, territorial or local.</li>
        <li><strong>Receipt:</strong> the applicant was the person the benefit was for. Filling in an application for someone
          else, such as a child, is not receipt.</li>
      </ul>
      ${askLawyer}
      ${source(publicChargeManual)}`,
  },

  publicChargeEverInstitutionalized: {
    title: 'Long-term institutionalization received',
    body: `
      <p>This means a long stay in a nursing home or a mental health institution that a government paid for, for example
        through Medicaid.</p>
      <p>Short stays for treatment or rehabilitation, care at home, and time in jail don’t count.</p>
      ${askLawyer}
      ${source(publicChargeManual)}`,
  },

  publicBenefits: {
    title: 'What are public benefits?',
    body: `
      <p>Help that a federal, state, Tribal, territorial or local government pays for, such as cash assistance, food
        assistance, Medicaid or housing assistance.</p>
      ${source(publicChargeManual)}`,
  },

  meansTested: {
    title: null,
    body: `
      <p>A means-tested benefit is only for people whose income or assets are below a limit.</p>
      ${source(publicChargeManual)}`,
  },
} satisfies Record<string, HelpEntry>;
