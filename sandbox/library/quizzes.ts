import type { QuizQuestion } from '../../src/core/model/records.ts';
import type { Topic } from './library.ts';

const QUESTIONS = 5;
const CHOICES = 3;

/**
 * A topic's homework: which word has this meaning? Questions and answers carry the ids of the words, and the order is
 * the same for everybody.
 */
export const quizOf = (topic: Topic): QuizQuestion[] =>
  topic.words.slice(0, QUESTIONS).map((word, at) => {
    const others = topic.words.filter((item) => item !== word);
    const wrong = Array.from({ length: CHOICES - 1 }, (_, step) => others[(at * 2 + step) % others.length]);
    const choices = wrong.filter((item) => item !== undefined);
    choices.splice(at % CHOICES, 0, word);
    return {
      question_id: word.id,
      title: `Which word means "${word.meaning}"?`,
      layout: 1,
      images: [],
      answers: choices.map(({ id, word: title }) => ({ id, title })),
    };
  });
