import { isLeafyNull, type Leaf } from '../model/answer-value';
import type { Address } from '../model/values/address';
import { MyDate } from '../model/values/my-date';
import { type Cards, type Case, dateOf, isFilledIn, isYes } from './cards';

/** Where a spouse lives today. */
export interface Home {
  readonly address: Leaf<Address>;
  readonly moveInDate: Leaf<MyDate>;
}

export function applicantHome(cards: Cards, { alienIsInUs }: Pick<Case, 'alienIsInUs'>): Home {
  const { currentAddressOutsideUs, moveInDate } = cards('CurrentAddressOutsideUs');
  if (!alienIsInUs) return { address: currentAddressOutsideUs, moveInDate };
  const home = cards('ResidentialAddress');
  const address = isYes(home.yesNoMail) ? cards('MailingAddress').mailingAddress : home.residentialAddress;
  return { address, moveInDate: home.moveInDate };
}

export function sponsorHome(cards: Cards): Home {
  const home = cards('SponsorResidentialAddress');
  const address = isYes(home.yesNoMail) ? cards('SponsorMailingAddress').mailingAddress : home.residentialAddress;
  return { address, moveInDate: home.moveInDate };
}

const shortForms: Readonly<Record<string, string>> = {
  avenue: 'ave',
  boulevard: 'blvd',
  circle: 'cir',
  court: 'ct',
  drive: 'dr',
  east: 'e',
  highway: 'hwy',
  lane: 'ln',
  north: 'n',
  parkway: 'pkwy',
  place: 'pl',
  road: 'rd',
  south: 's',
  square: 'sq',
  street: 'st',
  terrace: 'ter',
  west: 'w',
};

const wordsOf = (text: string | null): string[] =>
  (text?.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? []).map((word) => shortForms[word] ?? word);

/** People leave out the apartment in one of two places, or write it behind the street. */
const streetOf = ({ address }: Address): string[] =>
  wordsOf(address?.replace(/[\s,]+(apt|apartment|unit|ste|suite|flr|floor)\b.*|#.*/i, '') ?? null);

const placeOf = ({ city, postalCode }: Address): string[] => [wordsOf(city).join(''), postalCode?.slice(0, 5) ?? ''];

/** Mail comes there, but nobody lives there. */
export const isPoBox = (address: Leaf<Address>): boolean =>
  !isLeafyNull(address) && /^p\W*o\W*box\b/i.test(address.address ?? '');

/** However they are written. Null while one of them is not known. */
export function isSameAddress(a: Leaf<Address>, b: Leaf<Address>): boolean | null {
  if (isLeafyNull(a) || isLeafyNull(b) || !isFilledIn(a) || !isFilledIn(b)) return null;
  if (isPoBox(a) || isPoBox(b)) return null;
  const [shorter, longer] = [streetOf(a), streetOf(b)].sort((one, other) => one.length - other.length);
  if (!shorter!.length && longer!.length) return null;
  const isSameTown = placeOf(a).some((word, index) => word && word === placeOf(b)[index]);
  return isSameTown && shorter!.every((word) => longer!.includes(word));
}

/** Leaves out today's home, unless the spouse had lived there once before. */
export const formerHomes = <Stay extends Home & { readonly moveOutDate: Leaf<MyDate> }>(
  stays: readonly Stay[],
  home: Home,
): Stay[] =>
  stays.filter(({ address, moveOutDate }) => {
    const [movedOut, movedIn] = [dateOf(moveOutDate), dateOf(home.moveInDate)];
    const wasEarlier = movedOut && movedIn && MyDate.Compare(movedOut, movedIn) < 0;
    return wasEarlier || !isSameAddress(address, home.address);
  });
