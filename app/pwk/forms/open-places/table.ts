import { familyRows } from './family';
import { homeRows } from './homes';
import { immigrationRows } from './immigration';
import { moneyRows } from './money';
import type { OpenPlaceRow } from './row';
import { workRows } from './work';

/**
 * What stays open on the forms: places that no card asks for, and those about which two answers say different things.
 * The forms leave them empty, and the couple reads where they sign what belongs there. What no row names is answered.
 */
export const openPlaceTable: readonly OpenPlaceRow[] = [
  ...immigrationRows,
  ...workRows,
  ...familyRows,
  ...homeRows,
  ...moneyRows,
];
