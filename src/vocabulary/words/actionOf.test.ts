import { expect, test } from 'vitest';

import { actionOf } from './actionOf';

const lesson = { audio: '/a.wav', topic_id: 13 };
const own = { audio: '', topic_id: null };

test.each([
  ['a lesson word of a topic', { ...lesson, is_saved: false }, 'topic', 'save'],
  ['one that is saved', { ...lesson, is_saved: true }, 'topic', 'unsave'],
  ['a lesson word among all', { ...lesson, is_saved: true }, undefined, 'take'],
  ['a remembered one', lesson, 'remembered', 'take'],
  ['an own word', own, undefined, 'edit'],
  ['an own word that is remembered', own, 'remembered', 'edit'],
  ['a remembered word that has lost its topic', { audio: '', topic_id: '' }, 'remembered', 'take'],
  ['the same among all', { audio: '', topic_id: '' }, undefined, undefined],
  ['a lesson word without a recording', { audio: '', topic_id: 13 }, 'topic', undefined],
] as const)('%s', (_, word, list, action) => expect(actionOf(word, list)).toBe(action));
