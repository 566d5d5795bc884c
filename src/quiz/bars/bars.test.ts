/*
 * Checks the text of the clock and the rule for the last minutes against tables of cases. For that
 * rule, each case gives only the fields it is about and is laid over a default state.
 */
import { expect, test } from 'vitest';

import { minutesText } from '@/core/dates/minutesText';

import type { QuizState } from '../attempt/QuizAttempt';
import { isNearEnd } from './lastMinutes';

// Minutes are not folded into hours, so 6000 seconds read 100:00, and a count below zero reads as
// zero.
test.each([
  [1000, '16:40'],
  [125, '02:05'],
  [6000, '100:00'],
  [0, '00:00'],
  [-1, '00:00'],
])('%i seconds read %s', (seconds, text) => expect(minutesText(seconds)).toBe(text));

const quiz = (duration: number) => ({ duration, questions: [{ question_id: 1 }] }) as unknown as QuizState['quiz'];
/**
 * A verdict on the one question there is, which completes the quiz.
 */
const judged = new Map([[1, { questionId: 1, answer: 11, isCorrect: false }]]);

// 180 counts as near on both sides: as the time left and as the shortest duration.
test.each<[string, Partial<QuizState>, boolean]>([
  ['before the last three minutes', { quiz: quiz(190), timeCount: 181 }, false],
  ['from then on', { quiz: quiz(190), timeCount: 180 }, true],
  ['when a page that slept has missed that moment', { quiz: quiz(190), timeCount: 95 }, true],
  ['in a quiz of three minutes', { quiz: quiz(180), timeCount: 180 }, true],
  ['in a shorter one', { quiz: quiz(179), timeCount: 179 }, false],
  ['when the time is up', { quiz: quiz(190), timeCount: 0 }, false],
  ['after the last verdict', { quiz: quiz(190), timeCount: 60, userAnswers: judged }, false],
  ['with the score', { quiz: quiz(190), timeCount: 60, result: {} as QuizState['result'] }, false],
  ['before the questions have come', { timeCount: 100 }, false],
])('the end is near or not, %s', (_case, state, isNear) => {
  // The case is spread last, so that its fields win over these defaults.
  const whole = { currentIndex: 0, userAnswers: new Map(), timeCount: 1000, ...state };
  expect(isNearEnd(whole)).toBe(isNear);
});
