import type { Topic } from './library.ts';

/** One page of a lesson's slides. */
export interface Slide {
  /** What the page is for, in a word or two. */
  label: string;
  title: string;
  /** How the title is pronounced. */
  sound?: string;
  text?: string;
  /** What people say, as models. */
  quotes: string[];
  /** Whether the title can be heard. */
  speaks: boolean;
  /** What is drawn, where that is neither the word nor the topic. */
  emblem?: string;
}

const NEW_WORDS = 3;

/** A lesson goes from the title over some new words to the questions, and ends with what has been reached. */
export const slidesOf = ({ title, about, objective, words, questions }: Topic): Slide[] => [
  { label: 'Today’s lesson', title, text: about, quotes: [], speaks: false },
  ...words.slice(0, NEW_WORDS).map(({ word, sound, meaning, example }) => ({
    label: 'New word',
    title: word,
    sound,
    text: meaning,
    quotes: [example],
    speaks: true,
  })),
  ...questions.map(({ text, answers }) => ({ label: 'Your turn', title: text, quotes: answers, speaks: true })),
  { label: 'Today’s goal', title: 'Well done!', text: objective, quotes: [], speaks: false, emblem: 'party-popper' },
];
