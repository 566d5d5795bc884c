import type { WordExam } from '../../src/core/model/wordPracticeRecords.ts';
import type { SavedWord } from './learner.ts';

export const LEAST_WORDS = 4;
const MOST_QUESTIONS = 10;
const OPTIONS = 4;
/** Where the right option stands, question by question. */
const PLACES = [2, 0, 3, 1, 1, 3, 0, 2, 3, 0];

const inEnglish = ({ english_meaning = '' }: SavedWord) => english_meaning.split('\n')[0] ?? '';
const translated = ({ meaning = '' }: SavedWord) => meaning;

/** The meanings of other words, each a different one. */
function wrongOptions(words: SavedWord[], word: SavedWord, at: number, meaningOf: (word: SavedWord) => string) {
  const others = [...words.slice(at + 1), ...words.slice(0, at)];
  const byText = new Map(others.map((other) => [meaningOf(other), other.id]));
  for (const text of ['', meaningOf(word)]) byText.delete(text);
  return [...byText].slice(0, OPTIONS - 1).map(([content, id]) => ({ id, content }));
}

/**
 * Asks for the meanings of a learner's words, ten at a time. Lessons explain theirs in English; a word that the learner
 * wrote down has only its translation, so then all options are translations. The right one has the id of the word.
 */
export function examQuestions(words: SavedWord[], earlier: number): WordExam['questions'] {
  const count = Math.min(words.length, MOST_QUESTIONS);
  return Array.from({ length: count }, (_, number) => {
    const at = (earlier * MOST_QUESTIONS + number) % words.length;
    const word = words[at]!;
    const explained = inEnglish(word) ? wrongOptions(words, word, at, inEnglish) : [];
    const meaningOf = explained.length === OPTIONS - 1 ? inEnglish : translated;
    const wrong = meaningOf === inEnglish ? explained : wrongOptions(words, word, at, translated);
    const options = wrong.toSpliced(PLACES[number] ?? 0, 0, { id: word.id, content: meaningOf(word) });
    return { id: word.id, content: `What does "${word.vocabulary}" mean?`, options };
  });
}
