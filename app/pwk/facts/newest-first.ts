import type { Leaf } from '../model/answer-value';
import { MyDate } from '../model/values/my-date';
import { dateOf } from './cards';

/**
 * Of equal dates the item with the higher rank comes first, then the one entered later. Items without a date follow in
 * the order in which they were entered.
 */
export function newestFirst<Item>(
  items: readonly Item[],
  leafOf: (item: Item) => Leaf<MyDate>,
  rankOf: (item: Item) => number = () => 0,
): Item[] {
  const dated = items.flatMap((item) => {
    const date = dateOf(leafOf(item));
    return date ? [{ item, date }] : [];
  });
  return [
    ...dated
      .reverse()
      .sort((a, b) => MyDate.Compare(b.date, a.date) || rankOf(b.item) - rankOf(a.item))
      .map(({ item }) => item),
    ...items.filter((item) => !dateOf(leafOf(item))),
  ];
}

export interface Span {
  readonly isCurrent: boolean;
  readonly start: Leaf<MyDate>;
  readonly end: Leaf<MyDate>;
}

/** What still goes on by its start, then the past by its end. */
export function currentFirst<Item>(
  items: readonly Item[],
  spanOf: (item: Item) => Span,
  rankOf?: (item: Item) => number,
): Item[] {
  const isCurrent = (item: Item) => spanOf(item).isCurrent;
  return [
    ...newestFirst(items.filter(isCurrent), (item) => spanOf(item).start, rankOf),
    ...newestFirst(
      items.filter((item) => !isCurrent(item)),
      (item) => spanOf(item).end,
      rankOf,
    ),
  ];
}
