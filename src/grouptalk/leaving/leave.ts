import { session } from '@/core/session/session';
import { checkNeedShowFeedbackAction } from '@/core/store/groupTalk/actions';
import { effects } from '@/core/store/middleware';
import { store } from '@/core/store/store';
import { logoutAction } from '@/core/store/userSlice';
import { track } from '@/shell/tracking';

import { leaveRoom } from '../entrance/entrance';
import { rolesOf } from '../roles';
import { roomPage } from '../room/roomPage';
import { voice } from '../services';
import { GROUP_TALK_EVENTS } from '../trackedEvents';

/** By then the service knows that the learner has left, and may want to know how it was. */
const ASKS_AFTER_MS = 1000;

/** The learner leaves the room that they are in, and may be asked how it was. The host can end it for everybody. */
export function leave(hostEndRoom: boolean): void {
  const { communityRoomId } = rolesOf(store.getState());
  // After a second press there is no room any more.
  if (!communityRoomId) return;
  voice.onLeave();
  roomPage.close();
  void leaveRoom(communityRoomId, hostEndRoom);
  const { number } = session;
  setTimeout(() => {
    if (session.number === number) void store.dispatch(checkNeedShowFeedbackAction(communityRoomId));
  }, ASKS_AFTER_MS);
  track(GROUP_TALK_EVENTS.USER_EXIT_ROOM_TALK, { communityRoomId, hostEndRoom });
}

// Whoever has signed out can't tell the service any more that they leave.
effects.startListening({ actionCreator: logoutAction.pending, effect: () => leave(false) });
