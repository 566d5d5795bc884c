import type { QuizStatus } from './enums';

export interface QuizInfo {
  quiz_id: number;
  user_quiz_id?: string;
  room_id: string;
  quiz_status: QuizStatus;
  /** The same value, under the name that the class history reads. */
  status: QuizStatus;
  correct_count?: number;
  question_count: number;
}

export interface QuizAnswer {
  id: number;
  title: string;
  sound?: string;
  image?: string;
  thumb_image?: string;
}

export interface QuizQuestion {
  question_id: number;
  title: string;
  sound?: string;
  /** 2 shows the answers as picture cards. */
  layout: number;
  images: string[];
  thumb_images?: string[];
  answers: QuizAnswer[];
}

export interface UserQuiz {
  id: string;
  quiz_id: number;
  /** Seconds. */
  duration: number;
  questions: QuizQuestion[];
}

export interface QuizVerdict {
  is_correct: boolean;
  answers_correct: number[];
}

export interface UserQuizResult {
  correct_count: number;
  question_count: number;
  encourage_text: string;
}

export interface QuizDetail {
  topic_image: string;
  topic_title: string;
  questions: { title: string; thumb_images: string[]; is_correct: boolean; answers: QuizAnswer[] }[];
}
