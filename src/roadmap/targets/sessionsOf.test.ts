import { expect, test } from 'vitest';

import { sessionsOf } from './sessionsOf';

test('what one lesson teaches stands together, in the order in which the lessons are named', () => {
  const objectives = [0, 2, 0].map((topic_index, at) => ({ content: `${at}`, status: 1, topic_index }));
  expect(sessionsOf(objectives)).toEqual([[objectives[0], objectives[2]], [objectives[1]]]);
});
