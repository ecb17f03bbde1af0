/*
 * Holds finished help texts about filing, each an object with a title and a body of markup. The
 * bodies are template strings that are put together once, when the module loads, from addresses,
 * source notes and a waiting time kept in shared modules. After that nothing here runs again:
 * whoever reads an entry gets a plain string.
 */
import { statePages, uscisPages } from '../../../../common/outside-pages';
import { link, ownSuggestion, source, uscisForm, uscisInstructions } from '../../../../common/sources';
import { waitingTimes } from '../../../../common/waiting-times';
import type { HelpEntry } from './help-entry';

/**
 * The forms after I-130 go through map and join(''). Without the join, the template would turn the
 * array into text with commas between the list items. I-130 is written out by itself because its
 * item carries an extra note. A misspelled entry name fails type checking, since satisfies keeps
 * the exact keys.
 */
export const filing = {
  usEmbassy: {
    title: 'Locate U.S. Embassies and Consulates',
    body: `
      <p>The applicant will have the visa interview at a U.S. embassy or consulate. Choose one in the country where the
        applicant lives. If you ask for it, the interview can be in the country of the applicant’s nationality instead. Not
        every consulate handles immigrant visas, so look at its website first.</p>
      <p>The State Department has ${link(statePages.embassies, 'a directory of all embassies and consulates')}.</p>
      ${source(uscisForm('I-130 alien_embassy'))}`,
  },

  uscisOffice: {
    title: 'Locate A USCIS office',
    body: `
      <p>Find the office for your address on
        ${link(uscisPages.findAnOffice, 'the USCIS page of offices')}.</p>`,
  },

  formInstructions: {
    title: 'Links to Instructions for Popular USCIS Forms',
    body: `
      <ul>
        <li>${uscisInstructions('I-130', '(for Form I-130A, too)')}</li>
        ${['I-864', 'G-1145', 'I-485', 'I-765', 'I-131'].map((form) => `<li>${uscisInstructions(form)}</li>`).join('')}
      </ul>`,
  },

  onlineCaseStatus: {
    title: 'Track application status',
    body: `
      <p>USCIS sends a receipt for each form, about ${waitingTimes.receipt} after you file. With the number on it you can follow the case
        on the ${link(uscisPages.caseStatus, 'USCIS case status page')}.</p>
      <p>With a USCIS online account you can also get an email or a text message whenever the status changes.</p>
      <p>You can ${link(uscisPages.onlineAccount, 'open an account')} on the USCIS website.</p>
      ${source(ownSuggestion)}`,
  },
} satisfies Record<string, HelpEntry>;
