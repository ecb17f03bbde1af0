import { isFilledIn } from '../../facts/cards';
import { isLeafyNull, type Leaf } from '../../model/answer-value';
import type { Atom } from '../../model/values/atom';
import type { MyDate } from '../../model/values/my-date';
import { isUnknown, type Name } from '../../model/values/name';
import { Place } from '../../model/values/place';
import type { Datum } from '../landmark-mapper';
import { blank } from './rows';

interface Parent {
  readonly dateOfBirth: Leaf<MyDate>;
  readonly countryOfBirth: Leaf<Atom>;
  readonly cityOfBirth?: Leaf<Atom>;
  readonly placeOfResidence: Leaf<Place>;
}

const unknown = 'Unknown';
const textOf = (answer: Leaf<Atom> | undefined) => (!answer || isLeafyNull(answer) ? unknown : answer.value);

/** What the couple leaves empty about a parent whom they name is not known to anybody. */
export function parentRows(name: Leaf<Name>, parent: Parent) {
  const { dateOfBirth, countryOfBirth, cityOfBirth, placeOfResidence } = parent;
  const isNamed = !isLeafyNull(name) && isFilledIn(name);
  const orUnknown = (answer: Leaf<MyDate> | Leaf<Atom>): Datum => (isNamed && isLeafyNull(answer) ? unknown : answer);
  const unknownPlace = new Place(unknown, null, null, unknown).makeLeafy(true);
  return {
    birthDate: orUnknown(dateOfBirth),
    countryOfBirth: orUnknown(countryOfBirth),
    placeOfBirth: isNamed ? new Place(textOf(countryOfBirth), null, null, textOf(cityOfBirth)).makeLeafy(true) : blank,
    // Nobody lives anywhere who has died.
    placeOfResidence:
      isNamed && isUnknown(name.last) && isLeafyNull(placeOfResidence) ? unknownPlace : placeOfResidence,
  };
}
