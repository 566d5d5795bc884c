import { topicById, TOPICS } from '../library/library.ts';
import type { Word } from '../library/library.ts';
import { wordView } from '../views/wordView.ts';
import type { Learner, SavedWord } from './learner.ts';
import { KNOWN_BEFORE, OWN_WORDS } from './wordBookTexts.ts';

const FIRST_OWN = 40_001;
const FIRST_KNOWN = 40_101;
/** A prime, so that every word comes once. */
const STRIDE = 131;

/** A lesson's word as word books have it: some lack their example, and not every example begins with a dash. */
export function savedWord(word: Word): SavedWord {
  const [first, second] = [word.meaning, `${word.meaning}\n${word.example}`];
  const english_meaning = { 2: first, 4: second }[word.id % 5];
  return { ...wordView(word), ...(english_meaning && { english_meaning }), topic_id: word.topicId };
}

/** A word that a learner wrote down. */
export const ownWord = (id: number, vocabulary: string, meaning: string): SavedWord => ({
  id,
  vocabulary,
  meaning,
  pronunciation: '',
  audio: '',
  topic_id: null,
});

const read = (texts: string, firstId: number): SavedWord[] =>
  texts
    .trim()
    .split('\n')
    .map((line, at) => {
      const [word = '', meaning = ''] = line.split('|').map((cell) => cell.trim());
      return ownWord(firstId + at, word, meaning);
    });

/** Puts the others into a list, one after every `step` of its items. */
const strewn = <T>(items: T[], others: T[], step: number): T[] =>
  items.flatMap((item, at) => [item, ...((at + 1) % step === 0 ? others.slice(at / step, at / step + 1) : [])]);

/** What a learner saved after each lesson, newest first: as many of its words as said, and none twice. */
function wordsOfLessons({ lessons }: Learner, amounts: number[]): SavedWord[] {
  const known = new Set<string>();
  return lessons.flatMap(({ topicId }, at) => {
    const fresh = topicById(topicId)?.words.filter(({ word }) => !known.has(word)) ?? [];
    const chosen = fresh.slice(0, amounts[at % amounts.length]);
    chosen.forEach(({ word }) => known.add(word));
    return chosen.map(savedWord);
  });
}

/** A word book of any size: once the lessons have no more words, they come again under other ids. */
export function wordBookOf(size: number, newId: () => number): SavedWord[] {
  const all = TOPICS.flatMap(({ words }) => words);
  return Array.from({ length: size }, (_, at) => {
    // Far from each other, as topics of one kind share their words.
    const word = savedWord(all[(at * STRIDE) % all.length]!);
    return at < all.length ? word : { ...word, id: newId() };
  });
}

/** How many of the newest words Minh has still to learn. */
const STILL_NEW = 20;

/** The word books that learners have at the start. */
export function fillWordBook(learner: Learner): void {
  if (learner.record.id === 1001) learner.words = wordsOfLessons(learner, [2, 1]);
  if (learner.record.id !== 1004) return;
  learner.words = strewn(wordsOfLessons(learner, [3, 4, 2, 5]), read(OWN_WORDS, FIRST_OWN), 4);
  const learned = learner.words.slice(STILL_NEW).filter((_, at) => at % 4 !== 3);
  // These stand in no word book, so there is nothing to change about them.
  const known = read(KNOWN_BEFORE, FIRST_KNOWN).map((word): SavedWord => ({ ...word, topic_id: '' }));
  learner.remembered = strewn(learned, known, 5);
}
