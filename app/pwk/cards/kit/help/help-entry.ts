import { recommendedLawyer } from '../../../../common/sources';

export interface HelpEntry {
  readonly title: string | null;
  /** Markup, shown as it stands. */
  readonly body: string;
}

/** A picture of the page's assets, as wide as the text. */
export function picture(file: string, description: string): string {
  return `<p><img src="assets/${file}" alt="${description}" /></p>`;
}

export const askLawyer = `<p>PetitionWorks can’t give legal advice. If you are unsure, talk to an immigration lawyer.
  ${recommendedLawyer}</p>`;
