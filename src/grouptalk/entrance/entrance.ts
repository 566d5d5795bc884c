import { api } from '@/core/api';
import { isSuccess } from '@/core/http';
import { session } from '@/core/session/session';
import { joinRoomAction, leaveCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { untilAnswered } from '@/core/untilAnswered';

let isJoining = false;
/** The learner has gone elsewhere since. */
let isUnwanted = false;
/** The room that was asked for last, until there is an answer: one that was lost may have been a yes. */
let asked: string | undefined;
/** Ends the attempts to tell the service that the learner has left a room. */
let stopLeaving: (() => void) | undefined;

function stayOut(): void {
  stopLeaving?.();
  stopLeaving = undefined;
}

/** As long as the service counts somebody as inside, it refuses them every lesson. */
function leaveQuietly(community_room_id: string, end_room = false): void {
  stayOut();
  const stop = untilAnswered(async () => {
    await api.groupTalk.leaveCommunityRoom({ community_room_id, end_room });
    if (stopLeaving === stop) stopLeaving = undefined;
  });
  stopLeaving = stop;
}

/** The learner has left a room, and the service doesn't know it yet. */
export const isLeaving = (): boolean => stopLeaving !== undefined;

/** "failed": there was no answer, or another room was being entered already. */
export type JoinOutcome = 'joined' | 'refused' | 'failed';

/** Enters a group room, which the lobby then opens. Once at a time, however often one presses. Tells failures itself. */
export async function joinRoom(roomId: string, password?: string): Promise<JoinOutcome> {
  if (isJoining) return 'failed';
  isJoining = true;
  isUnwanted = false;
  asked = roomId;
  // Whoever comes in somewhere is out of any earlier room.
  stayOut();
  try {
    const reply = await store.dispatch(joinRoomAction({ roomId, password })).unwrap();
    asked = undefined;
    if (!isSuccess(reply) || !reply.data?.room.id) return 'refused';
    if (!isUnwanted) return 'joined';
    store.dispatch(GroupTalkAction.resetGroupTalk());
    leaveQuietly(roomId);
  } catch {
    if (isUnwanted) leaveQuietly(roomId);
  } finally {
    isJoining = false;
  }
  return 'failed';
}

/** The learner goes elsewhere: a room whose answer is still to come, or was lost, must not keep them. */
export function withdrawJoin(): void {
  isUnwanted = true;
  if (asked && !isJoining) leaveQuietly(asked);
  asked = undefined;
}

/** Out of the room, with `endRoom` everybody. Without a network the service hears of it as soon as there is one. */
export async function leaveRoom(communityRoomId: string, endRoom = false): Promise<void> {
  try {
    await store.dispatch(leaveCommunityRoomAction({ communityRoomId, endRoom })).unwrap();
  } catch {
    leaveQuietly(communityRoomId, endRoom);
  }
}

session.onEnd(() => {
  stayOut();
  isJoining = false;
  asked = undefined;
});
