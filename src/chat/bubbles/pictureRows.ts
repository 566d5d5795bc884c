import type { MessagePayload } from '../talk/ChatViewMessage';

interface PictureRow {
  urls: string[];
  /** The place of the row's first picture among all. */
  first: number;
  /** Each picture's width by its height. */
  ratio: number;
}

/** Up to five pictures stand in pairs, a last one without a partner is as wide as a pair. More stand in a column. */
export function pictureRows({ image_url, attachments = [] }: MessagePayload = {}): PictureRow[] {
  if (image_url) return [{ urls: [image_url], first: 0, ratio: 1.6 }];
  const urls = attachments.map(({ url }) => url);
  if (urls.length === 1 || urls.length > 5) return urls.map((url, first) => ({ urls: [url], first, ratio: 1 }));
  const rows: PictureRow[] = [];
  for (let first = 0; first < urls.length; first += 2) {
    const row = urls.slice(first, first + 2);
    rows.push({ urls: row, first, ratio: row.length === 2 ? 1 : 1.5 });
  }
  return rows;
}
