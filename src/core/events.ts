import { Signal } from '@/platform/Signal';

import type { GroupMember } from './model/communityRoom';

/** Whom the host or an admin wants to remove. Without one the learner has been removed. */
export interface KickRequest {
  isRequestKickUser: true;
  communityRoomId: string;
  userId: number;
}

/** Controls ask here for sheets that lie elsewhere on the screen: `EVENT_EMITTER.OPEN_MODAL_PASSWORD.emit(roomId)`. */
export const EVENT_EMITTER = {
  OPEN_MODAL_START_ROOM: new Signal(),
  CLOSE_MODAL_START_ROOM: new Signal(),
  OPEN_LISTENNER_LIST_USER_IN_ROOM: new Signal(),
  CLOSE_LISTENNER_LIST_USER_IN_ROOM: new Signal(),
  OPEN_MODAL_LIST_RAISE_HAND: new Signal(),
  OPEN_MODAL_SET_PERMISSION: new Signal<GroupMember>(),
  /** A learner's id. */
  OPEN_MODAL_INFO_USER: new Signal<number>(),
  /** A room's id. */
  OPEN_MODAL_PASSWORD: new Signal<string>(),
  OPEN_MODAL_CHAT_IN_ROOM: new Signal(),
  CLOSE_ALL_MODAL_TOPICS: new Signal(),
  /** A room's id. */
  OPEN_MODAL_SHARE_ROOM_GROUP_TALK: new Signal<string>(),
  OPEN_MODAL_KICKED_USER: new Signal<KickRequest | undefined>(),
  /** The room has been ended; what was said about it, or "". */
  OPEN_MODAL_END_ROOM: new Signal<string>(),
  OPEN_MODAL_CREATE_FEEDBACK: new Signal(),
};
