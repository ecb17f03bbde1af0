const list = new Intl.ListFormat('en-GB');

export const range = (first: string | number, last: string | number) =>
  first === last ? `${first}` : `${first}-${last}`;

/** "Page 5" or "Pages 8-9". */
export const numbered = (word: string, numbers: string) => `${word}${/[- ]/.test(numbers) ? 's' : ''} ${numbers}`;

/** As the couple finds them on paper: "Page 5, Part 2, Item 1, and Pages 8-9, Part 4, Items 7-8". */
export function namePlaces(places: readonly (readonly [where: string, item: string])[]): string {
  return [...new Set(places.map(([where]) => where))]
    .map((where) => {
      const items = new Set(places.flatMap(([there, item]) => (there === where && item ? [item] : [])));
      return items.size ? `${where}, ${numbered('Item', list.format(items))}` : where;
    })
    .join(', and ');
}
