/** The service sends a word's English meaning and, on a second line behind a dash, an example. Empty lines count not. */
export function linesOf(englishMeaning: string): string[] {
  const [meaning = '', example = ''] = englishMeaning.split('\n');
  return [meaning.trim(), example.trim().replace(/^-/, '').trim()].filter(Boolean);
}
