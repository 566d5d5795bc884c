import type { VocabularyWord } from './topicRecords';

export interface WordTopic {
  id: number;
  topic_id: number;
  title: string;
}

export interface WordsOfTopic {
  title: string;
  vocabularies: VocabularyWord[];
}

export interface WordExam {
  exam_id: number;
  questions: { id: number; content: string; options: { id: number; content: string }[] }[];
}

export interface WordVerdict {
  exam_id: number;
  /** The right option's id. */
  correct_answer: number;
  is_finished: boolean;
}

export interface WordExamResult {
  correct_count: number;
  wrong_count: number;
}
