const USUAL = 32;
const LEAST = 18;
/** A wide letter, in parts of its font's size. */
const LETTER = 0.62;

/** The size of a text in large letters: its longest word stays in one line. */
export function wordSize(text: string, width: number): number {
  const longest = Math.max(1, ...text.split(/[\s-]+/).map((part) => part.length));
  return Math.max(LEAST, Math.min(USUAL, Math.floor(width / (longest * LETTER))));
}
