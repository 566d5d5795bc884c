import { expect, test } from 'vitest';

import { answerMark } from './answerMark';
import { questionPictures } from './questionPictures';

const given = { questionId: 1, answer: 11 };

test.each([
  ['nothing is chosen', undefined, ['none', 'none']],
  ['one is chosen', given, ['chosen', 'none']],
  ['it was right', { ...given, isCorrect: true, answerCorrect: [11] }, ['correct', 'none']],
  ['it was wrong', { ...given, isCorrect: false, answerCorrect: [12] }, ['wrong', 'correct']],
  ['it was wrong, and nobody says what is right', { ...given, isCorrect: false }, ['wrong', 'none']],
  ['it was right, and the list is missing', { ...given, isCorrect: true }, ['chosen', 'none']],
])('answers are marked when %s', (_case, answer, marks) => {
  expect([11, 12].map((id) => answerMark(id, answer))).toEqual(marks);
});

test.each([
  [undefined, ['a', '', 'b'], ['a', 'b']],
  [['small'], ['large'], ['small']],
  [[], ['large'], []],
])('of the small pictures %j and the large ones %j it shows %j', (thumb_images, images, shown) => {
  expect(questionPictures({ thumb_images, images })).toEqual(shown);
});
