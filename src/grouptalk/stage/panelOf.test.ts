import { expect, it } from 'vitest';

import { panelOf } from './panelOf';

type Room = Parameters<typeof panelOf>[0];

const room = (topicId: number | null, embed = '', outlines = 0, more: Partial<Room> = {}) =>
  ({ infoRoom: { room: { topicId }, content: { embed } }, outlines: Array(outlines).fill({}), ...more }) as Room;
const asked = { topicRequest: { id: 'a', hasFailed: false } };
const failed = { topicRequest: { id: 'a', hasFailed: true } };

it.each([
  ['a room without a topic', room(null), undefined],
  ['questions, also beside slides', room(5, '/slides', 2), 'outline'],
  ['slides', room(5, '/slides'), 'slides'],
  ['slides whose topic could not be asked for', room(5, '/slides', 0, failed), 'slides'],
  ['a topic that is on its way', room(5, '', 0, asked), 'coming'],
  ['slides that are on their way with the room', room(5, '', 0, { currentRoomRequest: 'b' }), 'coming'],
  ['a topic that could not be had', room(5, '', 0, failed), 'failed'],
  ['a topic that was taken away while it came', room(null, '', 0, asked), undefined],
  ['questions that outlive their topic', room(null, '', 2), undefined],
  ['a topic with nothing to show', room(5), undefined],
])('%s', (_, state, content) => {
  expect(panelOf(state, false)).toBe(content);
  expect(panelOf(state, true)).toBe(content ?? 'offer');
});
