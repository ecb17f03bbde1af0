import { type Cards, type Case, valueOf } from './cards';

/** Its receipt number tells. Form I-130 then stays filed, whatever the couple answers later. */
export const petitionIsFiled = (cards: Cards): boolean => /\d/.test(valueOf(cards('I130Receipt').i130ReceiptNum) ?? '');

/** Forms I-130 and I-485 travel in one envelope. */
export const filesAllAtOnce = (cards: Cards, { alienIsInUs, sponsorIsCitizen }: Case): boolean =>
  alienIsInUs && sponsorIsCitizen && !petitionIsFiled(cards);
