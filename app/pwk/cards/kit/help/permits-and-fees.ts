/*
 * Gathers the help on earlier work and travel permits and on paying the filing fee by card or from
 * a bank account. The texts are fixed strings, assembled while the module loads from shared links,
 * source notes, sample pictures and a local list of codes. The constants come before the exported
 * object because its templates read them immediately. The payment texts only explain; no payment
 * or check of an account number takes place here.
 */
import { otherPages, uscisPages } from '../../../../common/outside-pages';
import { link, ownSuggestion, source, uscisForm, uscisInstructions } from '../../../../common/sources';
import { picture, type HelpEntry } from './help-entry';

/**
 * Citation for creditCardHolder, the entry about paying by card. Its counterpart for bank accounts
 * follows, and the two must not be swapped, as they lead to different forms.
 */
const payByCard = link(uscisPages.g1450, 'USCIS, Form G-1450');
/**
 * Cited by bankAccountHolder and again by achInformYourBank, where it stands beside the
 * instructions for the same form. A new address or wording here reaches both entries.
 */
const payByTransfer = link(uscisPages.g1650, 'USCIS, Form G-1650');

/** Under which USCIS takes money from an account (ALC+2). The first four are printed on Form G-1650. */
const agencyLocationCodes = [
  '7001010330',
  '7001010331',
  '7001010335',
  '7001010390',
  '700101031B',
  '700101031D',
  '700101031E',
  '700101031F',
  '700101031J',
  '7001010325',
  '7001010326',
  '7001010327',
  '7001010328',
  '7001010329',
  '7001010333',
  '7001010371',
  '7001010372',
  '70010103X5',
];

/**
 * achInformYourBank turns the code list into list items, and join('') keeps commas from appearing
 * between them. The codes are strings because some contain letters, as in 700101031B. A code added
 * to the array shows up in the text without further change, in the order of the array.
 * creditCardHolder and bankAccountHolder have the same title, so an entry can be told apart only
 * by its key, not by its heading. The last entry begins with bare text instead of a paragraph, and
 * picture adds its own paragraph after it.
 */
export const permitsAndFees = {
  prevI765: {
    title: 'Previous Application for Employment Authorization',
    body: `
      <p>Answer “Yes” if the applicant has ever applied for an Employment Authorization Document (EAD), also called a work
        permit.</p>
      <ul>
        <li>Students in F-1 or M-1 status often applied for one to work after their studies (practical training).</li>
        <li>People with a work visa for one employer, such as H-1B or L-1, need no EAD for that job. If they never applied
          for another reason, the answer is “No”.</li>
      </ul>
      <p>An EAD looks like this today:</p>
      ${picture('original-immigration-docs/EAD_current_Front.jpg', 'A sample of the current work permit card, front side.')}
      <p>And like this in earlier years:</p>
      ${picture('original-immigration-docs/EAD_previous_Front.jpg', 'A sample of an earlier work permit card, front side.')}
      <p>Keep the old cards at hand. The “Collect Documents” pages will ask for copies.</p>
      ${source(uscisForm('I-765 alien_previously_filed_i765'), ownSuggestion)}`,
  },

  prevAdvanceParoleDisposition: {
    title: null,
    body: `
      <p>“Disposition” means what became of the last document. The form’s examples are those above. If it has only expired,
        we suggest “expired, still in my possession”.</p>
      ${source(uscisForm('I-131 alien_previous_advance_parole_disposition'), ownSuggestion)}`,
  },

  whetherMoreThanOneTrip: {
    title: null,
    body: `
      <p>With “Yes” you will probably get a document for several trips, with “No” one for a single trip.</p>
      ${source(ownSuggestion)}`,
  },

  whatIsACH: {
    title: 'What is ACH?',
    body: `
      <p>An ACH payment moves money electronically from one bank or credit union to another, through a network called the
        Automated Clearing House.</p>
      ${source(link(otherPages.achPayments, 'Consumer Financial Protection Bureau, Ask CFPB'))}`,
  },

  creditCardHolder: {
    title: 'Who can pay for my application?',
    body: `
      <p>Anyone who may use the card: you, a relative or a friend. A U.S. bank must have issued it. PetitionWorks fills
        out Form G-1450 with what you enter here. The card holder checks and signs it, and you file it with the
        application.</p>
      ${source(payByCard)}`,
  },

  creditCardType: {
    title: 'Credit card types accepted by USCIS',
    body: `
      <p>USCIS accepts only Visa, MasterCard, American Express and Discover.</p>
      ${source(link(uscisPages.filingFees, 'USCIS, Filing Fees'))}`,
  },

  bankAccountHolder: {
    title: 'Who can pay for my application?',
    body: `
      <p>Anyone with a checking or savings account at a U.S. bank: you, a relative or a friend. PetitionWorks fills out
        Form G-1650 with what you enter here. The account holder checks and signs it, and you file it with the
        application.</p>
      ${source(payByTransfer)}`,
  },

  achInformYourBank: {
    title: 'Informing your bank of upcoming ACH transactions',
    body: `
      <p>Some banks refuse ACH payments they don’t expect, and USCIS may then reject the application. So call the bank before
        you mail it.</p>
      <p>Ask the bank to let the Department of Homeland Security take the fee from the account. Banks call this removing the
        “ACH debit block”. They may ask for the Agency Location Codes (ALC+2) of USCIS. Give the bank all of these:</p>
      <ul class="in-columns">${agencyLocationCodes.map((code) => `<li>${code}</li>`).join('')}</ul>
      <p>USCIS can change the codes. The list that counts is under “ACH Debit Block” on
        ${link(uscisPages.filingFees, 'the filing fees page of USCIS')}. Compare it before you call.</p>
      ${source(uscisInstructions('G-1650'), payByTransfer)}`,
  },

  filingFeeAccountAndRoutingNumber: {
    title: 'How to find your routing and account number',
    body: `Both are at the bottom of a check. The routing number is the 9-digit number at the far left. The account number
      is the second number, just right of it. It usually has 10 digits.
      ${picture('account-and-routing-number.png', 'A sample check. The routing and account numbers are marked.')}`,
  },
} satisfies Record<string, HelpEntry>;
