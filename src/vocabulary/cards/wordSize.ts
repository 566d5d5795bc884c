const USUAL = 32;
const LEAST = 18;
/** A wide letter, in parts of its font's size. */
const LETTER = 0.62;

/** The size of a card's word: the longest part of it stays in one line. */
export function wordSize(word: string, width: number): number {
  const longest = Math.max(1, ...word.split(/[\s-]+/).map((part) => part.length));
  return Math.max(LEAST, Math.min(USUAL, Math.floor(width / (longest * LETTER))));
}
