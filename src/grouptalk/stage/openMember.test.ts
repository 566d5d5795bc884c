import { expect, it } from 'vitest';

import { RoleMemberT } from '@/core/model/communityRoomEnums';

import { canDirect } from './openMember';

const { OWNER, ADMIN, USER } = RoleMemberT;
const ME = 1;
const host = { userId: ME, isHost: true, isAdmin: false };
const admin = { userId: ME, isHost: false, isAdmin: true };
const guest = { userId: ME, isHost: false, isAdmin: false };

it.each([
  ['the host', host, { self: false, owner: false, admin: true, speaker: true, listener: true }],
  ['an admin', admin, { self: false, owner: false, admin: false, speaker: true, listener: true }],
  ['anybody else', guest, { self: false, owner: false, admin: false, speaker: false, listener: false }],
])('whom %s directs', (_, me, expected) => {
  const ownRole = me.isHost ? OWNER : me.isAdmin ? ADMIN : USER;
  expect({
    self: canDirect({ userId: ME, role: ownRole }, false, me),
    // For the host that is the learner.
    owner: canDirect({ userId: me.isHost ? ME : 2, role: OWNER }, false, me),
    admin: canDirect({ userId: 3, role: ADMIN }, false, me),
    speaker: canDirect({ userId: 4, role: USER }, false, me),
    // Somebody may have led before.
    listener: canDirect({ userId: 5, role: ADMIN }, true, me),
  }).toEqual(expected);
});
