import { expect, test } from 'vitest';

import { panelOf } from './panelOf';

type Room = Parameters<typeof panelOf>[0];

const room = (topicId: number | null, embed = '', outlines = 0, more: Partial<Room> = {}) =>
  ({ infoRoom: { room: { topicId }, content: { embed } }, outlines: Array(outlines).fill({}), ...more }) as Room;
const asked = { topicRequest: { id: 'a', topicId: 5, state: 'asked' as const } };
const answered = { topicRequest: { id: 'a', topicId: 5, state: 'answered' as const } };
const failed = { topicRequest: { id: 'a', topicId: 5, state: 'failed' as const } };

test.each([
  ['a room without a topic', room(null), undefined],
  ['questions, also beside slides', room(5, '/slides', 2), 'outline'],
  ['slides', room(5, '/slides'), 'slides'],
  ['slides whose topic could not be asked for', room(5, '/slides', 0, failed), 'slides'],
  ['a topic that is on its way', room(5, '', 0, asked), 'coming'],
  ['a topic that nobody has asked for yet', room(6, '', 0, failed), 'coming'],
  ['slides that are on their way with the room', room(5, '', 0, { ...answered, currentRoomRequest: 'b' }), 'coming'],
  ['a topic that could not be had', room(5, '', 0, failed), 'failed'],
  ['a topic that was taken away while it came', room(null, '', 0, asked), undefined],
  ['questions that outlive their topic', room(null, '', 2), undefined],
  ['a topic with nothing to show', room(5, '', 0, answered), undefined],
])('%s', (_, state, content) => {
  expect(panelOf(state, false)).toBe(content);
  expect(panelOf(state, true)).toBe(content ?? 'offer');
});
