import { otherPages } from '../../../../common/outside-pages';
import { link, ownSuggestion, source, uscisForm, uscisInstructions } from '../../../../common/sources';
import type { HelpEntry } from './help-entry';

export const familyAndHomes = {
  prevMarriage: {
    title: 'Prior Marriages',
    body: `
      <p>List every marriage that has ended, whether it was in the United States or in another country. Annulled marriages
        count too.</p>
      <p>If someone married the same person more than once, list each of these marriages.</p>
      ${source(uscisForm('I-485 alien_marriage_count', 'I-485 alien_prev_spouse_1_name'))}`,
  },

  applicantChildren: {
    title: 'Children',
    body: `
      <p>List all the applicant’s living children, adult sons and daughters included. It doesn’t matter where they were
        born, whether they are married, or whether they live with the applicant.</p>
      <p>Count:</p>
      <ul>
        <li>biological children, also those born outside a marriage,</li>
        <li>legally adopted children,</li>
        <li>current stepchildren, such as the sponsor’s children from an earlier relationship,</li>
        <li>children who are missing.</li>
      </ul>
      ${source(uscisForm('I-485 alien_num_children'))}`,
  },

  mailingAddress: {
    title: 'U.S. Mailing Address',
    body: `
      <p>USCIS sends notices and cards to this address, so choose one where mail arrives safely. It must be in the
        United States. It can be a home, a business, a U.S. military (APO) address or a post office box.</p>
      <ul>
        <li>If the mail goes to someone else’s home or box, enter that person under “In care of name”.</li>
        <li>If an address in a U.S. territory has an urbanization name (the name of a neighborhood, common in Puerto
          Rico), enter that name in the same field.</li>
        <li>Don’t give the address of a lawyer or other representative.</li>
      </ul>
      ${source(uscisInstructions('I-765', 'Page 21'))}`,
  },

  inCareOfName: {
    title: null,
    body: `
      <p>Fill this in only if the mail goes to someone else, such as a friend whose name is on the mailbox. Enter that
        person’s name.</p>
      <p>If an address in a U.S. territory has an urbanization name (the name of a neighborhood, common in Puerto Rico),
        enter that name here.</p>
      ${source(uscisInstructions('I-765', 'Page 21'))}`,
  },

  zipLookUp: {
    title: null,
    body: `
      <p>Not sure of the ZIP code? ${link(otherPages.zipCodes, 'Look it up by address')}.</p>
      ${source(link(otherPages.postalService, 'U.S. Postal Service'))}`,
  },

  cannotRememberMoveDate: {
    title: 'What if I cannot remember the exact move in/out date?',
    body: `
      <p>Don’t worry. USCIS gives no instruction for this. We suggest that you:</p>
      <ol>
        <li>enter the date that comes closest, and</li>
        <li>after printing the forms, note on the Additional Information page at the end that the date is
          approximate.</li>
      </ol>
      <p>Forms I-130, I-130A and I-485 ask for earlier addresses, so add the note to each of them. Old leases, bills and
        emails can help you to remember.</p>
      ${source(ownSuggestion)}`,
  },

  placeOfResidence: {
    title: 'Are "physical address" and "place of residence" the same thing?',
    body: `
      <p>For most people, yes: the place where they live is also their main home.</p>
      <p>A visit to another country changes neither of them.</p>
      <p>They differ for someone who lives in two places. The place of residence is the main home, where the sponsor
        really lives most of the time.</p>
      ${source(uscisForm('I-864 sponsor_physical_address_1'), ownSuggestion)}`,
  },
} satisfies Record<string, HelpEntry>;
