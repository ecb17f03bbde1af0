import { recommendedLawyer } from '../../../common/sources';

/** Filled with the couple's first names whenever a text is shown or printed. */
export const applicant = '{{ss.alien.firstName}}';
export const sponsor = '{{ss.sponsor.firstName}}';

/** Opens the items of the two optional forms while the couple has not yet decided on them. */
export const onlyWithI131 = `[Only applicable if ${applicant} chooses to file Form I-131 to apply for Advance Parole (AP)]`;
export const onlyWithI765 = `[Only applicable if ${applicant} chooses to file Form I-765 to apply for an Employment Authorization Document (EAD)]`;

export const lawyerHint = `<p>If you are unsure, talk to an immigration lawyer. ${recommendedLawyer}</p>`;

export function badge(text: string, style: 'info' | 'success' | 'primary' | 'secondary' = 'info'): string {
  return `<span class="badge text-bg-${style}">${text}</span>`;
}
