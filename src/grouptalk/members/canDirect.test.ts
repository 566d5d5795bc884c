import { expect, test } from 'vitest';

import type { GroupMember, JoinedGroupRoom } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';
import { store } from '@/core/store/store';

import { canDirect } from './canDirect';

const member = (userId: number, role: RoleMemberT) => ({ userId, role }) as GroupMember;

const MEMBERS = { owner: 1, admin: 2, 'another admin': 3, speaker: 4, listener: 5, 'a listener who was an admin': 6 };
const { groupTalk, USER } = store.getState();
const room = {
  ...groupTalk,
  infoRoom: { room: { id: 'r', ownerId: MEMBERS.owner } } as JoinedGroupRoom,
  speakers: [
    member(1, RoleMemberT.OWNER),
    member(2, RoleMemberT.ADMIN),
    member(3, RoleMemberT.ADMIN),
    member(4, RoleMemberT.USER),
  ],
  audiences: [member(5, RoleMemberT.USER), member(6, RoleMemberT.ADMIN)],
};

test.each([
  ['owner', ['admin', 'another admin', 'speaker', 'listener', 'a listener who was an admin']],
  ['admin', ['speaker', 'listener', 'a listener who was an admin']],
  ['speaker', []],
  ['listener', []],
] as const)('the %s decides about: %j', (name, expected) => {
  const state = { groupTalk: room, USER: { ...USER, current: { id: MEMBERS[name] } } as typeof USER };
  const directed = Object.entries(MEMBERS).filter(([, userId]) => canDirect(state, userId));
  expect(directed.map(([who]) => who)).toEqual(expected);
  const GONE = 99;
  expect(canDirect(state, GONE)).toBe(false);
});
