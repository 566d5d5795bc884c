import type { Topic } from './library.ts';

/** One page of a lesson's slides. */
export interface Slide {
  title: string;
  /** How the title is pronounced. */
  sound?: string;
  text?: string;
  /** What somebody says, as a model. */
  quote?: string;
  /** Whether the title can be heard. */
  speaks: boolean;
  /** What is drawn, where that is neither the word nor the topic. */
  emblem?: string;
}

const NEW_WORDS = 3;

/** A lesson goes from the title over some new words to the questions, and ends with what has been reached. */
export const slidesOf = ({ title, about, objective, words, questions }: Topic): Slide[] => [
  { title, text: about, speaks: false },
  ...words.slice(0, NEW_WORDS).map(({ word, sound, meaning, example }) => ({
    title: word,
    sound,
    text: meaning,
    quote: example,
    speaks: true,
  })),
  ...questions.map(({ text, answers: [quote] }) => ({ title: text, quote, speaks: true })),
  { title: 'Well done!', text: `Your goal today: ${objective}`, speaks: false, emblem: 'party-popper' },
];
