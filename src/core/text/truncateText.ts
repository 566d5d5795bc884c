/** The first half of an emoji, which alone shows as a box. */
const HALF = /[\ud800-\udbff]$/;

export const truncateText = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length).replace(HALF, '')}...` : text;
