import { expect, test } from 'vitest';

import { convertKeysToCamelCase, mapDataFromDto } from './camelCase';
import { getCommunityRoomLevelCreateRoom } from './communityRoomLevels';

test('keys are camel-cased at every depth, values are not', () => {
  const date = new Date();
  const record = { member_raise_hand: [1], rooms: [{ owner_id: null, title: 'a_b' }], date };
  expect(mapDataFromDto(record)).toEqual({ memberRaiseHand: [1], rooms: [{ ownerId: null, title: 'a_b' }], date });
  expect(mapDataFromDto(undefined)).toBeUndefined();
});

test.each([
  ['ownerId', 'ownerId'],
  ['userID', 'userId'],
  ['URL', 'url'],
  ['HTTPServer name', 'httpServerName'],
  ['level2_name', 'level2Name'],
  ["host's-café", 'hostsCafe'],
])('%s becomes %s', (key, expected) => {
  expect(convertKeysToCamelCase({ [key]: 1 })).toEqual({ [expected]: 1 });
});

test('the last country with a list of levels decides', () => {
  const key = 'COMMUNITY_ROOM_CREATE_RECOMMEND_LEVEL';
  const items = { VN: { [key]: '2201,2301' }, TH: { [key]: '2401' }, JP: {} };
  expect(getCommunityRoomLevelCreateRoom(items)).toEqual(['2401']);
  expect(getCommunityRoomLevelCreateRoom({ VN: {} })).toEqual(['']);
});
