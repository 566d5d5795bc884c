import { expect, it } from 'vitest';

import type {
  ClassHistoryRecord,
  QuizVerdict,
  TopicItem,
  UserQuiz,
  UserQuizResult,
} from '../src/core/model/records.ts';
import type { WordExam, WordExamResult, WordVerdict } from '../src/core/model/wordPracticeRecords.ts';
import { TOPICS } from './library/library.ts';
import { quizOf } from './library/quizzes.ts';
import { draw } from './pictures/draw.ts';
import { app } from './testService.ts';

const begin = async (quiz_id: number) => (await app.post<UserQuiz>('/v1.2/quiz', { quiz_id, room_id: '' })).data;
const undone = async () => (await app.get<TopicItem[]>('/v1.2/topics/unfinished-quiz')).data.map(({ id }) => id % 1000);
const homework = async () =>
  (await app.get<ClassHistoryRecord[]>('/v1.2/room-history/user-histories')).data.map(({ quiz_info }) => quiz_info)[0];

it('a question that is answered again counts once, and a quiz that is handed in is done everywhere', async () => {
  await app.signIn('0900000004');
  expect(await undone()).toContain(33);
  const { id: user_quiz_id, questions } = await begin(33);
  const send = (question_id = 0, answer = 0) =>
    app.post<QuizVerdict>('/v1.2/quiz/submit', { question_id, user_quiz_id, user_answers: [answer] });
  const [first, second] = questions.map(({ question_id }) => question_id);
  expect((await send(first, second)).data).toEqual({ is_correct: false, answers_correct: [first] });
  expect((await send(first, first)).data.is_correct).toBe(true);
  expect((await send(second, first)).data.is_correct).toBe(false);
  // An attempt that nobody goes on with changes nothing.
  await begin(33);
  expect(await undone()).toContain(33);

  const { data } = await app.get<UserQuizResult>(`/v1.2/quiz/${user_quiz_id}/result`);
  expect(data).toMatchObject({ correct_count: 1, question_count: 5 });
  expect(await undone()).not.toContain(33);
  expect(await homework()).toMatchObject({ user_quiz_id, status: 3, correct_count: 1 });
  expect((await send(second, first)).data.is_correct).toBe(false);
  expect((await send(second, second)).status).toBe(400);
});

it('every question has its right answer once, and all its pictures', () => {
  for (const { question_id, images, answers } of TOPICS.flatMap(quizOf)) {
    expect(answers.filter(({ id }) => id === question_id)).toHaveLength(1);
    expect(new Set(answers.map(({ title }) => title)).size).toBeGreaterThan(2);
    const pictures = [...images, ...answers.flatMap(({ image }) => image ?? [])];
    expect(pictures.filter((address) => !draw(address.replace('/images/', '')))).toEqual([]);
  }
});

it('a practice asks ten words, ends with its last answer, and leaves others alone', async () => {
  await app.signIn('0900000004');
  const path = '/v1.2/vocabularies/examinations';
  const [one, other] = [(await app.post<WordExam>(path)).data, (await app.post<WordExam>(path)).data];
  const verdicts: WordVerdict[] = [];
  for (const { id, options } of one.questions) {
    const texts = new Set(options.map(({ content }) => content));
    expect([texts.size, texts.has(''), options.some((option) => option.id === id)]).toEqual([4, false, true]);
    const wrong = options.find((option) => option.id !== id)?.id;
    for (const answer_id of [wrong, id]) {
      const { data } = await app.post<WordVerdict>(`${path}/answer`, {
        exam_id: one.exam_id,
        question_id: id,
        answer_id,
      });
      expect(data.correct_answer).toBe(id);
      verdicts.push(data);
    }
  }
  expect(verdicts.map(({ is_finished }) => is_finished).indexOf(true)).toBe(18);
  const result = async ({ exam_id }: WordExam) => (await app.get<WordExamResult>(`${path}/${exam_id}`)).data;
  expect(await result(one)).toEqual({ correct_count: 10, wrong_count: 0 });
  expect(await result(other)).toEqual({ correct_count: 0, wrong_count: 0 });
});
