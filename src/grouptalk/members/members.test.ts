import { expect, test } from 'vitest';

import type { GroupMember, RaiseHandRequest } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';

import { decisionsAbout } from './decisions';
import { raisedHands } from './raisedHands';

const { ADMIN, USER } = RoleMemberT;

test.each([
  ['the host, of an admin who is seen', ADMIN, true, true, true, 'setAsListener removeAdministration closeCamera'],
  ['the host, of a speaker', USER, false, true, true, 'setAsListener setAsAdmin openCamera'],
  ['an admin, of a speaker', USER, false, true, false, 'setAsListener openCamera'],
  ['the host, of a listener who was an admin', ADMIN, true, false, true, 'setAsSpeaker'],
])('%s, decides', (_, role, allowCamera, isSpeaker, isHost, expected) =>
  expect(decisionsAbout({ role, allowCamera }, isSpeaker, isHost)).toEqual(
    `${expected} kickOut`.split(' ').map((key) => `roomTalk.${key}`),
  ),
);

test('a raised hand has the name and picture of its listener, if its request brings none', () => {
  const request = { id: 0, userId: 5, communityRoomId: '', name: '', avatar: '', level: 0 } satisfies RaiseHandRequest;
  const listener = { userId: 5, name: 'Mai', avatar: 'mai.svg', level: 2401 } as GroupMember;
  expect(raisedHands([request], [listener])).toEqual([{ userId: 5, name: 'Mai', avatar: 'mai.svg', level: 2401 }]);
  expect(raisedHands([request], [])).toHaveLength(1);
});
