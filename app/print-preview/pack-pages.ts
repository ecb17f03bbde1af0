/** Puts blocks onto pages in their order, none split: the indexes of the blocks of each page. */
export function packPages(heights: readonly number[], pageHeight: number): number[][] {
  const pages: number[][] = [[]];
  let running = 0;
  heights.forEach((height, index) => {
    if (running + height < pageHeight) running += height;
    else {
      pages.push([]);
      running = height;
    }
    pages.at(-1)!.push(index);
  });
  return pages;
}
