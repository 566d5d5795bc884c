import { session } from '@/core/session/session';
import { checkNeedShowFeedbackAction } from '@/core/store/groupTalk/actions';
import { effects } from '@/core/store/middleware';
import { store } from '@/core/store/store';
import { logoutAction } from '@/core/store/userSlice';
import { track } from '@/shell/tracking';

import { leaveRoom } from '../entrance/entrance';
import { GROUP_TALK_EVENTS } from '../media/events';
import { rolesOf } from '../roles';
import { roomPage } from '../room/roomPage';
import { voice } from '../services';

/** By then the service knows who has left. */
const RATING_DELAY = 1000;

/** The learner leaves the room that they are in, and may be asked how it was. The host can end it for everybody. */
export function leave(hostEndRoom: boolean): void {
  const { communityRoomId } = rolesOf(store.getState());
  // A second press: the room's record has gone with the first one.
  if (!communityRoomId) return;
  voice.onLeave();
  roomPage.close();
  void leaveRoom(communityRoomId, hostEndRoom);
  const { number } = session;
  setTimeout(() => {
    if (session.number === number) void store.dispatch(checkNeedShowFeedbackAction(communityRoomId));
  }, RATING_DELAY);
  track(GROUP_TALK_EVENTS.USER_EXIT_ROOM_TALK, { communityRoomId, hostEndRoom });
}

// Once signed out, nobody could tell the service any more.
effects.startListening({ actionCreator: logoutAction.pending, effect: () => leave(false) });
