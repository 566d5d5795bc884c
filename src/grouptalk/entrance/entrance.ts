import { api } from '@/core/api';
import { isSuccess } from '@/core/http';
import { $toash, shownToast } from '@/core/notices';
import { session } from '@/core/session/session';
import type { FailureRecord } from '@/core/store/asyncAction';
import { getCurrentCommunityRoomAction, joinRoomAction, leaveCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { $router } from '@/shell/router';

import { farewells } from './farewells';

/** "lost": there was no answer. "failed": the learner went elsewhere, or another room was being entered already. */
export type JoinOutcome = 'joined' | 'refused' | 'failed' | 'lost';

/** The join under way. */
let joining: { isWanted: boolean } | undefined;
/** Rooms in which the service may count the learner, as an answer was lost. */
const unanswered = new Set<string>();

/** The service knows whether a lost answer was a yes. */
async function findInside(roomId: string): Promise<JoinOutcome> {
  const reply = await api.groupTalk.getCurrentCommunityRoom().catch(() => undefined);
  if (reply?.data?.room.id !== roomId) return 'lost';
  await store.dispatch(getCurrentCommunityRoomAction()).catch(() => undefined);
  return store.getState().groupTalk.infoRoom ? 'joined' : 'lost';
}

async function ask(roomId: string, password?: string): Promise<JoinOutcome> {
  try {
    const reply = await store.dispatch(joinRoomAction({ roomId, password })).unwrap();
    return isSuccess(reply) && reply.data?.room.id ? 'joined' : 'refused';
  } catch (error) {
    return (error as FailureRecord).isRefusal ? 'refused' : findInside(roomId);
  }
}

/** They must not keep a learner who has gone elsewhere. */
function leaveUnanswered(): void {
  for (const roomId of unanswered) farewells.add(roomId);
  unanswered.clear();
  farewells.send();
}

/** Enters a group room, which the lobby then opens: once, however often one presses. Failures are told already. */
export async function joinRoom(roomId: string, password?: string): Promise<JoinOutcome> {
  if (joining) return 'failed';
  const own = (joining = { isWanted: true });
  await farewells.settle();
  const outcome = own.isWanted ? await ask(roomId, password) : 'failed';
  // Whoever asked has signed out.
  if (joining !== own) return 'failed';
  joining = undefined;

  if (outcome === 'lost') unanswered.add(roomId);
  if (outcome === 'joined') {
    // Whoever comes in somewhere is out of any other room.
    unanswered.clear();
    farewells.forget(roomId);
    // Of a first try, as with a wrong password.
    if (shownToast.get()?.type === 'error') $toash.hide();
  }
  if (own.isWanted) {
    // Only the lobby leads into a room later.
    if (outcome === 'lost' && !$router.isMounted('GroupTalkScreen')) leaveUnanswered();
    else farewells.send();
    return outcome;
  }
  withdrawJoin();
  return 'failed';
}

/** The learner goes elsewhere: a room whose answer is still to come, or was lost, or that nobody has opened yet. */
export function withdrawJoin(): void {
  if (joining) {
    joining.isWanted = false;
    return;
  }
  const entered = store.getState().groupTalk.infoRoom?.room.id;
  if (entered && !$router.isMounted('RoomTalkScreen')) {
    unanswered.add(entered);
    store.dispatch(GroupTalkAction.resetGroupTalk());
  }
  leaveUnanswered();
}

/** Out of the room, with `endRoom` everybody. Without a network the service hears of it as soon as there is one. */
export async function leaveRoom(communityRoomId: string, endRoom = false): Promise<void> {
  farewells.add(communityRoomId, endRoom);
  try {
    await store.dispatch(leaveCommunityRoomAction({ communityRoomId, endRoom })).unwrap();
    farewells.forget(communityRoomId);
  } catch {
    farewells.send();
  }
}

/** A room was lost, perhaps without a word from the service. */
export const noteLostRoom = (roomId: string): void => void unanswered.add(roomId);

/** The service may count the learner in a room that isn't open here. */
export const mayBeInside = (): boolean => unanswered.size > 0;

/** The learner has left a room, and the service doesn't know it yet. */
export const isLeaving = farewells.isPending;

session.onEnd(() => {
  if (joining) joining.isWanted = false;
  joining = undefined;
  unanswered.clear();
});
