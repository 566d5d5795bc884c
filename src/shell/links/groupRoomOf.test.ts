import { expect, test } from 'vitest';

import { groupRoomOf } from './groupRoomOf';

test.each([
  ['tavo://community-rooms', ''],
  ['tavo://community-rooms/', ''],
  ['tavo://community-rooms/5f01', '5f01'],
  ['tavo://community-rooms/5f01?from=chat', '5f01'],
  ['https://tavo.example/community-rooms', ''],
  ['https://tavo.example/community-rooms/?from=mail', ''],
  ['https://tavo.example/vi/community-rooms/5f01/#top', '5f01'],
  ['tavo://study', undefined],
])('%s names %j', (link, room) => expect(groupRoomOf(link)).toBe(room));
