import type { RoomCompletionInfo, TeacherToRate, UserPopup } from '@/core/model/afterLessonRecords';
import type { Id } from '@/core/model/Id';

type Values<T> = T[keyof T];

/** Every type of popup and its rank: a higher number shows first. */
export const popupPriority = {
  modKicked: 10,
  rateMod: 9,
  completeRoadmap: 8,
  completeDaily: 8,
  leaveRoomTracking: 5,
  leaveRoomWarning: 4,
  scheduleCancelled: 4,
  levelUp: 3,
  levelUpGlobal: 3,
  quiz: 2,
} as const;
type PopupType = keyof typeof popupPriority;

interface QuizOffer {
  quiz_id?: Id;
  room_id?: string;
  is_completed?: boolean;
  objectives?: string[];
}

interface PopupData {
  /** The teacher who removed the learner. */
  modKicked: { name: string };
  rateMod: TeacherToRate;
  completeRoadmap: RoomCompletionInfo;
  completeDaily: RoomCompletionInfo;
  /** The two leave popups carry the message of the service's reply. */
  leaveRoomTracking: string;
  leaveRoomWarning: string;
  scheduleCancelled: UserPopup;
  levelUp: UserPopup;
  levelUpGlobal: UserPopup;
  quiz: QuizOffer;
}

interface ItemOf<Type extends PopupType> {
  /** Two items of one id never wait at the same time. */
  id: Id;
  /** "" for popups that come from the service's list. */
  roomId: string;
  type: Type;
  extraData: PopupData[Type];
}

export type PopupItem = { [Type in PopupType]: ItemOf<Type> }[PopupType];

/**
 * What the rest of the app does with the popup queue (`usePopup()`). Popups come by themselves, one at a time, highest
 * rank first. They wait for a 1-on-1 room and for a page that a popup opened, and for nothing else.
 */
export interface PopupOperations {
  /** Nothing is shown and nothing holds popups back. */
  readonly isPopupReady: boolean;
  /** Queues a popup, unless one of the same id waits already. */
  addPopup(item: PopupItem): void;
  /** Shows the first waiting popup at once instead of a moment later. */
  showPopup(): void;
  /**
   * Closes the shown popup; the next one follows half a second later. With `false` a page opens in its place, and the
   * next popup waits until the learner has left that page, whichever way. If the page can't open, call `hidePopup()`.
   */
  hidePopup(next?: boolean): void;
  /** Opens a page when all popups have been seen, also those that a lesson is still to bring. Another one comes after it. */
  openAfterwards(open: () => void): void;
  /** Fetches what follows a lesson that has ended. */
  syncPopupRoom(roomId: string): Promise<void>;
  /**
   * Popups may come. After launch they wait for this: the room calls it, followed by `startIfNeed`, as soon as its
   * first sync has found no room or has failed, and each time the room screen goes away.
   */
  readyToShow(): void;
  startIfNeed(): void;
  /** Queues the rating of that room's teacher if the service asks for one. */
  checkNeedRateMod(roomId: string): Promise<void>;
}

export const UserPopupType = {
  LEVEL_UP: 1,
  RECEIVED_REWARD_PACKAGE: 2,
  COMPLETE_ROADMAP_LESSON: 3,
  TOPIC_REGISTRATION_CANCELLED: 4,
  MOD_CANCELLED_TOPIC_REGISTRATION: 5,
} as const;
export type UserPopupType = Values<typeof UserPopupType>;

export const LevelUpAction = {
  NO_ACTION: 0,
  SUB_LEVEL_UP: 1,
  LEVEL_UP: 2,
  NO_LEVEL_UP: 3,
  REVIEW_LEVEL: 4,
} as const;
export type LevelUpAction = Values<typeof LevelUpAction>;

export const RateType = {
  SUB_LEVEL_UP: 1,
  LEVEL_UP: 2,
  EVALUATED: 3,
  REVIEW_AFTER_EXAM: 4,
  QUICK_REVIEW: 5,
} as const;
export type RateType = Values<typeof RateType>;

export const TopicReviseType = {
  PERIODIC: 1,
  MID_TERM: 2,
  LEVEL_UP: 3,
} as const;
export type TopicReviseType = Values<typeof TopicReviseType>;
