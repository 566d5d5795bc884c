import { expect, test } from 'vitest';

import { videoIdOf } from './videoIdOf';

test.each([
  ['https://videos.example/watch?list=5&v=a-b_1', 'a-b_1'],
  ['https://videos.example/watch?v=', undefined],
  ['https://videos.example/a-b_1', undefined],
  ['watch?v=a-b_1', undefined],
  ['', undefined],
  [undefined, undefined],
])('%s names the video %s', (address, id) => expect(videoIdOf(address)).toBe(id));
