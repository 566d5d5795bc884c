/** A word's meaning in English and, if there is one, an example: it comes on a second line, behind a dash. */
export function linesOf(englishMeaning: string): string[] {
  const [meaning = '', example = ''] = englishMeaning.split('\n');
  return [meaning.trim(), example.trim().replace(/^-/, '').trim()].filter(Boolean);
}
