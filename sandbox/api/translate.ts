import type { Call } from '../http/call.ts';
import { TOPICS } from '../library/library.ts';

const toVietnamese = new Map(
  TOPICS.flatMap(({ words }) => words.map(({ word, vietnamese }) => [word, vietnamese] as const)),
);
const toEnglish = new Map([...toVietnamese].map(([word, vietnamese]) => [vietnamese, word] as const));

const sentences = (text: string) => text.match(/[^.!?\n]+[.!?\n]*\s*/g) ?? [text];

/** Stands in for machine translation: it knows the words of the lessons and marks everything else with the language. */
function translated(text: string, language: string): string {
  const key = text
    .trim()
    .toLowerCase()
    .replace(/[.!?]$/, '');
  const known = language === 'vi' ? toVietnamese.get(key) : language === 'en' ? toEnglish.get(key) : undefined;
  return known ?? `[${language}] ${text}`;
}

/** The reply has the shape of the public service: a list whose first element holds the segments. */
export const translation = ({ query }: Call) => {
  const language = query.tl ?? 'vi';
  return [
    sentences(query.q ?? '').map((sentence) => [translated(sentence, language), sentence]),
    null,
    query.sl ?? 'auto',
  ];
};
