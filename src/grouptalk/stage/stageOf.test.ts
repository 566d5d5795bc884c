import { expect, test } from 'vitest';

import type { GroupMember } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';

import { stageOf } from './stageOf';

const { OWNER, ADMIN, USER } = RoleMemberT;
const OWNER_ID = 7;
const ROLES = { O: OWNER, B: ADMIN, C: ADMIN, G: ADMIN } as Record<string, RoleMemberT>;

const member = (name: string) =>
  ({ userId: name === 'O' ? OWNER_ID : name.charCodeAt(0), name, role: ROLES[name] ?? USER }) as GroupMember;

/** Members by letters: O is the owner, B, C and G are admins. */
const stage = (speakers: string, inVoice: string, seen: string) => {
  const among = (names: string) => (userId: number) => [...names].some((name) => member(name).userId === userId);
  const room = { speakers: [...speakers].map(member), ownerId: OWNER_ID, isIn: among(inVoice), isSeen: among(seen) };
  const { host, others } = stageOf(room);
  return [host?.name ?? '-', others.map(({ name }) => name).join('')];
};

test.each([
  ['cameras lead, and admins among equals', 'ABCD', 'ABCD', 'AB', '-', 'BACD'],
  ['everybody else keeps the order of the room', 'FEDA', 'ADEF', '', '-', 'FEDA'],
  ['the owner leads without a camera', 'ABO', 'ABO', 'A', '-', 'OAB'],
  ['who is seen comes before an owner only in the large picture', 'ABO', 'ABO', 'AO', 'O', 'AB'],
  ['who is not in the voices yet comes last, admins too', 'GADB', 'AD', 'D', '-', 'DAGB'],
  ['an owner who is not in the voices yet still leads', 'AO', 'A', 'A', '-', 'OA'],
  ['a picture that outlives its owner in the voices is none', 'AO', 'A', 'AO', '-', 'OA'],
  ['nobody stands there twice', 'ABA', 'AB', '', '-', 'BA'],
])('%s', (_, speakers, inVoice, seen, host, others) => {
  expect(stage(speakers, inVoice, seen)).toEqual([host, others]);
});
