import { expect, test } from 'vitest';

import type { ChatViewMessage } from '../talk/ChatViewMessage';
import { pictureRows } from './pictureRows';
import { placeInGroup } from './placeInGroup';

const by = (_id: number, time: string): ChatViewMessage => ({
  _id: time,
  user: { _id, name: '', avatar: '' },
  text: '',
  createdAt: Date.parse(`2026-01-01T${time}Z`),
});

test('messages of one sender hang together, unless there was a pause', () => {
  const talk = [by(1, '10:00:00'), by(2, '10:01:00'), by(2, '10:06:59'), by(2, '10:12:59'), by(1, '10:13:00')];
  const places = talk.map((message, index) => {
    const { startsGroup, endsGroup } = placeInGroup(message, talk[index - 1], talk[index + 1]);
    return `${startsGroup ? 'starts' : ''} ${endsGroup ? 'ends' : ''}`.trim();
  });
  expect(places).toEqual(['starts ends', 'starts', '', 'starts ends', 'starts ends']);
});

test.each([
  [0, []],
  [1, ['0 1']],
  [2, ['0,1 1']],
  [3, ['0,1 1', '2 1.5']],
  [4, ['0,1 1', '2,3 1']],
  [5, ['0,1 1', '2,3 1', '4 1.5']],
  [6, ['0 1', '1 1', '2 1', '3 1', '4 1', '5 1']],
])('%i pictures stand in rows: %j', (count, rows) => {
  const attachments = Array.from({ length: count }, (_, id) => ({ id, url: String(id) }));
  const drawn = pictureRows({ attachments });
  expect(drawn.map(({ urls, ratio }) => `${urls.join()} ${ratio}`)).toEqual(rows);
  expect(drawn.map(({ first }) => String(first))).toEqual(drawn.map(({ urls }) => urls[0]));
  expect(pictureRows({ attachments, image_url: 'x' })).toEqual([{ urls: ['x'], first: 0, ratio: 1.6 }]);
});
