import type { Banner } from '@/core/model/socialRecords';

/** Half as high as wide, unless all pictures are flatter: then nothing is left blank above and below them. */
export const proportionsOf = (banners: readonly Banner[]): number =>
  Math.max(2, Math.min(...banners.map(({ image: { width, height } }) => width / height || 2)));

export const pagesOf = <Item>(items: readonly Item[], perPage: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / perPage) }, (_, page) =>
    items.slice(page * perPage, (page + 1) * perPage),
  );
