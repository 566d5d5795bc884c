import { expect, test, vi } from 'vitest';

import { api } from '@/core/api';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { Exam, isRight, lookOf } from './Exam';

const option = (id: number) => ({ id, content: `meaning ${id}` });
const question = (id: number) => ({ id, content: `word ${id}`, options: [option(11), option(12)] });
const given = { error_code: 0, data: { exam_id: 5, questions: [question(1), question(2)] } };
const verdict = (is_finished = false, correct_answer = 11) => ({
  error_code: 0,
  data: { exam_id: 6, correct_answer, is_finished },
});

function create() {
  const requests = { getVocabQuestions: vi.fn(), postAnswerForQuestion: vi.fn() };
  const finish = vi.fn();
  const { getVocabQuestions: ask, postAnswerForQuestion: judge } = requests;
  return { exam: new Exam(requests, finish), ask, judge, finish };
}

async function begin() {
  const all = create();
  all.ask.mockResolvedValueOnce(given);
  await all.exam.begin();
  return all;
}

test('one exam is asked for at a time, and none in the middle of another', async () => {
  const { exam, ask } = create();
  const answer = later<object>();
  ask.mockReturnValueOnce(answer.promise);
  const runs = [exam.begin(), exam.begin()];
  answer.give(given);
  await Promise.all(runs);
  await exam.begin();
  expect(ask).toHaveBeenCalledTimes(1);
  expect(exam.state.get()).toMatchObject({ id: 5, questions: given.data.questions, isLoading: false });
});

test.each([
  ['a lost answer', () => Promise.reject(new Error('offline')), 'offline'],
  ['a refusal with a success status', () => Promise.resolve({ ...given, error_code: 9, message: 'Few' }), 'Few'],
])('after %s the learner can ask again', async (_case, answer, message) => {
  const { exam, ask } = create();
  ask.mockImplementationOnce(answer);
  await exam.begin();
  expect(exam.state.get()).toMatchObject({ questions: [], isLoading: false, error: { message } });
  ask.mockResolvedValueOnce(given);
  await exam.begin();
  expect(exam.state.get()).toMatchObject({ id: 5, error: undefined });
});

test('the first choice counts, and nothing goes on before its verdict', async () => {
  const { exam, judge, finish } = await begin();
  const answer = later<object>();
  judge.mockReturnValueOnce(answer.promise);
  const runs = [exam.fetchQuestionResult(12), exam.fetchQuestionResult(11)];
  exam.onContinue();
  expect(exam.state.get()).toMatchObject({ currentIndex: 0, chosen: 12 });
  answer.give(verdict());
  await Promise.all(runs);
  expect(judge.mock.calls).toEqual([[5, 1, 12]]);
  exam.onContinue();
  expect(exam.state.get()).toMatchObject({ currentIndex: 1, chosen: undefined, verdict: undefined });
  expect(finish).not.toHaveBeenCalled();
});

test('only the service ends an exam, wherever it stands', async () => {
  const early = await begin();
  early.judge.mockResolvedValueOnce(verdict(true));
  await early.exam.fetchQuestionResult(11);
  early.exam.onContinue();
  expect(early.finish.mock.calls).toEqual([[6]]);

  const { exam, judge, finish } = await begin();
  judge.mockResolvedValue(verdict());
  for (const _ of given.data.questions) {
    await exam.fetchQuestionResult(11);
    exam.onContinue();
  }
  expect(exam.state.get().currentIndex).toBe(1);
  expect(finish).not.toHaveBeenCalled();
});

test.each([
  ['no answer', () => Promise.reject(new Error('offline'))],
  ['a refusal with a success status', () => Promise.resolve({ ...verdict(true), error_code: 9 })],
  ['a reply without a verdict', () => Promise.resolve({ error_code: 0 })],
])('after %s the question can be answered again', async (_case, answer) => {
  const { exam, judge, finish } = await begin();
  judge.mockImplementationOnce(answer);
  await expect(exam.fetchQuestionResult(11)).rejects.toThrow();
  exam.onContinue();
  expect(exam.state.get()).toMatchObject({ currentIndex: 0, chosen: undefined });
  expect(finish).not.toHaveBeenCalled();
  judge.mockResolvedValueOnce(verdict());
  await exam.fetchQuestionResult(12);
  expect(isRight(exam.state.get())).toBe(false);
});

test.each([7, '7', '007', 'b7'])('the right option is known by its id as the service sends it: %j', async (id) => {
  const service = new FakeService();
  const exam = new Exam(api.vocabulary, vi.fn());
  const options = [{ id, content: 'right' }, option(8)];
  service.answer = () => ({ error_code: 0, data: { exam_id: 5, questions: [{ ...question(1), options }] } });
  await exam.begin();
  service.answer = () => ({ error_code: 0, data: { exam_id: 5, correct_answer: id, is_finished: true } });
  await exam.fetchQuestionResult(id);
  expect(isRight(exam.state.get())).toBe(true);
});

test.each([
  ['before a choice', undefined, undefined, ['plain', 'plain']],
  ['before the verdict', 11, undefined, ['chosen', 'plain']],
  ['a right choice', 11, 11, ['right', 'plain']],
  ['a wrong one', 11, 12, ['wrong', 'right']],
  ['a verdict that names no option', 11, 0, ['chosen', 'plain']],
  ['one that names an unknown option', 11, 99, ['wrong', 'plain']],
])('the looks of two options: %s', (_case, chosen, right, looks) => {
  const state = { chosen, verdict: right === undefined ? undefined : verdict(false, right).data };
  expect([11, 12].map((id) => lookOf(id, state))).toEqual(looks);
});
