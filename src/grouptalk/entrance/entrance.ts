import { api } from '@/core/api';
import { accepted, isDeclined } from '@/core/http';
import { $toash, shownToast } from '@/core/notices';
import { session } from '@/core/session/session';
import type { FailureRecord } from '@/core/store/asyncAction';
import {
  getCurrentCommunityRoomAction,
  joinRoomAction,
  leaveCommunityRoomAction,
} from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { $router } from '@/shell/router';

import { leaveRequests } from './leaveRequests';

/**
 * "refused": the learner was not let in, as with a wrong password. "failed": nobody has decided that. The service
 * did not deal with the request, another join was under way, or the learner has gone elsewhere meanwhile. "lost": there
 * was no answer, and the service may count the learner in.
 */
export type JoinOutcome = 'joined' | 'refused' | 'failed' | 'lost';

/** The join under way. It is no longer wanted once the learner has gone elsewhere. */
let joining: { isWanted: boolean } | undefined;

/** Rooms that aren't open here, though the service may count the learner in. */
const uncertain = new Set<string>();

/** After a lost answer: the service knows whether it was a yes. */
async function findInside(roomId: string): Promise<JoinOutcome> {
  const reply = await api.groupTalk.getCurrentCommunityRoom().catch(() => undefined);
  if (accepted(reply)?.room.id !== roomId) return 'lost';
  await store.dispatch(getCurrentCommunityRoomAction()).catch(() => undefined);
  return store.getState().groupTalk.infoRoom ? 'joined' : 'lost';
}

async function askToJoin(roomId: string, password?: string): Promise<JoinOutcome> {
  try {
    await store.dispatch(joinRoomAction({ roomId, password }));
    return 'joined';
  } catch (error) {
    if (isDeclined(error)) return 'refused';
    return (error as FailureRecord).isRefusal ? 'failed' : findInside(roomId);
  }
}

function leaveUncertain(): void {
  for (const roomId of uncertain) leaveRequests.add(roomId);
  uncertain.clear();
  leaveRequests.send();
}

/**
 * Lets the learner into a group room, whose page the lobby then opens. Further presses meanwhile do nothing. Failures
 * have been told when this ends.
 */
export async function joinRoom(roomId: string, password?: string): Promise<JoinOutcome> {
  if (joining) return 'failed';
  const own = (joining = { isWanted: true });
  await leaveRequests.settle();
  const outcome = own.isWanted ? await askToJoin(roomId, password) : 'failed';
  // The session has ended meanwhile: the answer was for another learner.
  if (joining !== own) return 'failed';
  joining = undefined;

  if (outcome === 'lost') uncertain.add(roomId);
  if (outcome === 'joined') {
    // The service lets nobody be in two rooms.
    uncertain.clear();
    leaveRequests.forget(roomId);
    // The toast of an earlier try, such as a wrong password, no longer holds.
    if (shownToast.get()?.type === 'error') $toash.hide();
  }
  if (!own.isWanted) {
    withdrawJoin();
    return 'failed';
  }
  // The lobby finds out later whether the learner is inside, and opens the room. Without it nobody would.
  if (outcome === 'lost' && !$router.isMounted('GroupTalkScreen')) leaveUncertain();
  else leaveRequests.send();
  return outcome;
}

/** The learner goes elsewhere before a room's page has opened: they leave whatever room they may have got into. */
export function withdrawJoin(): void {
  if (joining) {
    // `joinRoom` comes back here with the answer.
    joining.isWanted = false;
    return;
  }
  const entered = store.getState().groupTalk.infoRoom?.room.id;
  if (entered && !$router.isMounted('RoomTalkScreen')) {
    uncertain.add(entered);
    store.dispatch(GroupTalkAction.resetGroupTalk());
  }
  leaveUncertain();
}

/** Takes the learner out of a room, with `endRoom` everybody. Without a network the service hears of it later. */
export async function leaveRoom(communityRoomId: string, endRoom = false): Promise<void> {
  leaveRequests.add(communityRoomId, endRoom);
  try {
    await store.dispatch(leaveCommunityRoomAction({ communityRoomId, endRoom }));
  } catch (error) {
    if (!isDeclined(error)) return leaveRequests.send();
  }
  leaveRequests.forget(communityRoomId);
}

/** A room's page has closed by itself. The service may still count the learner in. */
export const noteLostRoom = (roomId: string): void => void uncertain.add(roomId);

/** Whether the service may count the learner in a room that isn't open here. */
export const mayBeInside = (): boolean => uncertain.size > 0;

/** Whether the learner has left a room without the service knowing it yet. */
export const isLeaving = leaveRequests.isPending;

session.onEnd(() => {
  if (joining) joining.isWanted = false;
  joining = undefined;
  uncertain.clear();
});
