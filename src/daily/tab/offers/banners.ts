import type { Banner } from '@/core/model/socialRecords';

const USUAL = 2;

/** Twice as wide as high, or flatter if all pictures are: then nothing is left blank above and below them. */
export function proportionsOf(banners: readonly Pick<Banner, 'image'>[]): number {
  const known = banners.map(({ image: { width, height } }) => (height > 0 ? width / height : USUAL));
  return known.length > 0 ? Math.max(USUAL, Math.min(...known)) : USUAL;
}

/** Every page is full: the last one begins with what has been seen, if need be. */
export const pagesOf = <Item>(items: readonly Item[], perPage: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / perPage) }, (_, page) => {
    const start = Math.max(0, Math.min(page * perPage, items.length - perPage));
    return items.slice(start, start + perPage);
  });
