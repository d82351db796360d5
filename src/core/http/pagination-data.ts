/** One page of a list: the index of its first item, and how many are wanted. */
export interface PaginationData {
  readonly offset: number;
  readonly count: number;
}

/** The services know pages of this size, and need not send larger ones. */
export const usualPageSize = 20;

/** Few items can move from one page to another meanwhile, and a long list is no burst of requests. */
const pagesAtOnce = 4;

/** Asks for any number of items in pages of the usual size, until one comes short. */
export async function inPages<Item>(
  { offset, count }: PaginationData,
  ask: (page: PaginationData) => Promise<readonly Item[]>,
) {
  const wanted: PaginationData[] = [];
  for (let at = 0; at < count; at += usualPageSize)
    wanted.push({ offset: offset + at, count: Math.min(count - at, usualPageSize) });
  const pages: (readonly Item[])[] = [];
  for (let from = 0; from < wanted.length; from += pagesAtOnce) {
    pages.push(...(await Promise.all(wanted.slice(from, from + pagesAtOnce).map((page) => ask(page)))));
    if (pages.at(-1)!.length < usualPageSize) break;
  }
  return pages;
}
