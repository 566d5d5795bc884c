import { v2 } from '../http';
import type { Id } from '../model/Id';
import type { QuizDetail, QuizVerdict, UserQuiz, UserQuizResult } from '../model/quizRecords';
import { path } from './path';

export const quiz = {
  create: (fields: { room_id: Id; quiz_id: Id }) => v2.post<UserQuiz | undefined>('/quiz', fields),
  start: (fields: { user_quiz_id: Id }) => v2.post('/quiz/start', fields),
  submit: (fields: { question_id: Id; user_quiz_id: Id; user_answers: Id[] }) =>
    v2.post<QuizVerdict>('/quiz/submit', fields),
  result: (id: Id) => v2.get<UserQuizResult>(path`/quiz/${id}/result`),
  detail: (id: Id) => v2.get<QuizDetail>(path`/quiz/${id}`),
};
