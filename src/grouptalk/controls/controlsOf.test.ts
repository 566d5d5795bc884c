import { expect, test } from 'vitest';

import type { GroupMember, JoinedGroupRoom } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';
import { store } from '@/core/store/store';

import { controlsOf } from './controlsOf';

const ME = 1;
const HOST = 2;

interface Situation {
  isHost?: boolean;
  speaksAs?: Partial<GroupMember>;
  isRaisingAllowed?: boolean;
  /** Known requests and raised hands. */
  hands?: [requests: number, raised: number];
}

function stateOf({ isHost = false, speaksAs, isRaisingAllowed = true, hands: [asked, raised] = [0, 0] }: Situation) {
  const { groupTalk, USER } = store.getState();
  const room = { id: 'r', ownerId: isHost ? ME : HOST, allowRaise: isRaisingAllowed };
  return {
    USER: { ...USER, current: { id: ME } } as typeof USER,
    groupTalk: {
      ...groupTalk,
      infoRoom: { room } as JoinedGroupRoom,
      speakers: speaksAs ? [{ userId: ME, ...speaksAs } as GroupMember] : [],
      listRaiseHandRequest: Array(asked).fill({}),
      memberRaiseHand: Array(raised).fill(0),
    },
  };
}

const { ADMIN, USER } = RoleMemberT;

const SITUATIONS: [string, Situation, string][] = [
  ['a listener may ask to speak', { hands: [2, 2] }, 'hand'],
  ['a listener where nobody asks', { isRaisingAllowed: false }, ''],
  ['a speaker without a camera', { speaksAs: { role: USER } }, 'microphone hand'],
  ['a speaker with a camera', { speaksAs: { role: USER, allowCamera: true } }, 'microphone camera hand'],
  ['an admin sees who asks', { speaksAs: { role: ADMIN }, hands: [3, 5] }, 'microphone hand 3'],
  ['an admin where nobody asks', { speaksAs: { role: ADMIN }, isRaisingAllowed: false }, 'microphone'],
  ['a host always has all', { isHost: true, isRaisingAllowed: false }, 'microphone camera hand 0'],
  ['a host whose list is not loaded', { isHost: true, hands: [0, 5] }, 'microphone camera hand 5'],
];

test.each(SITUATIONS)('%s', (_, situation, expected) => {
  const { hasMicrophone, hasCamera, hasHand, isLeading, hands } = controlsOf(stateOf(situation));
  const shown = [
    hasMicrophone && 'microphone',
    hasCamera && 'camera',
    hasHand && 'hand',
    hasHand && isLeading && hands,
  ];
  expect(shown.filter((control) => control !== false).join(' ')).toBe(expected);
});

test('outside of a room there are no controls', () => {
  const { hands, ...rights } = controlsOf(store.getState());
  expect([hands, ...new Set(Object.values(rights))]).toEqual([0, false]);
});
