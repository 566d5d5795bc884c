import type { Filled } from './blank';
import type { Id } from './Id';
import { VocabularyWord } from './topicRecords';

export const WordTopic = {
  id: 0,
  topic_id: 0,
  title: '',
};
export type WordTopic = Filled<typeof WordTopic>;

export const WordsOfTopic = {
  title: '',
  vocabularies: [VocabularyWord],
};
export type WordsOfTopic = Filled<typeof WordsOfTopic>;

export const WordExam = {
  exam_id: 0,
  questions: [{ id: 0, content: '', options: [{ id: 0, content: '' }] }],
};
export type WordExam = Filled<typeof WordExam>;

export const WordVerdict = {
  exam_id: 0,
  /** The right option's id. It stays as it came, also where that is a text. */
  correct_answer: undefined as Id | undefined,
  is_finished: false,
};
export type WordVerdict = Filled<typeof WordVerdict>;

export const WordExamResult = {
  correct_count: 0,
  wrong_count: 0,
};
export type WordExamResult = Filled<typeof WordExamResult>;
