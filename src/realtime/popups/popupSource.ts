import type { api } from '@/core/api';
import { isSuccess } from '@/core/http';
import type { RoomCompletionInfo, UserPopup } from '@/core/model/afterLessonRecords';

import { LevelUpAction, type PopupItem, RateType, TopicReviseType, UserPopupType } from './types';

/** The learner of this moment. */
export interface PopupLearner {
  isAuthorized(): boolean;
  isGlobal(): boolean;
  /** Fetches the learner's record again: a level result has changed it. */
  refresh(): Promise<unknown>;
}

type PopupApi = Pick<(typeof api)['popup'], 'getAllPopup' | 'getLearningObjectiveAfterRoomEnded' | 'checkShowRateMod'>;

/** The service's answers as popups, in the order of the reply. */
export interface PopupSource {
  pending(): Promise<PopupItem[]>;
  lessonSummary(roomId: string): Promise<PopupItem[]>;
  rating(roomId: string): Promise<PopupItem[]>;
}

const CANCELLATIONS: readonly number[] = [
  UserPopupType.TOPIC_REGISTRATION_CANCELLED,
  UserPopupType.MOD_CANCELLED_TOPIC_REGISTRATION,
];

/** One of the learner's pending popups; nothing for those that the app does not show. */
export function pendingItem(popup: UserPopup, isGlobal: boolean): PopupItem | undefined {
  const id = popup.id || popup.popup_id || '';
  const level = popup.data?.level_up;
  if (!level || level.level_up_action === LevelUpAction.REVIEW_LEVEL) {
    const isCancellation = CANCELLATIONS.includes(popup.type);
    return isCancellation ? { id, roomId: '', type: 'scheduleCancelled', extraData: popup } : undefined;
  }
  if (level.level_up_action === LevelUpAction.NO_ACTION && level.rating_type !== RateType.QUICK_REVIEW)
    return undefined;
  const type = isGlobal ? 'levelUpGlobal' : 'levelUp';
  return { id: level.level_history_id || id, roomId: '', type, extraData: popup };
}

function summaryItems(summary: RoomCompletionInfo, roomId: string): PopupItem[] {
  const { is_room_completed, user_roadmap_id, quiz_id, is_max_level, topic_revise_type } = summary;
  const items: PopupItem[] = [];
  if (is_room_completed && user_roadmap_id) {
    items.push({ id: 'completeRoadmap', roomId, type: 'completeRoadmap', extraData: summary });
  }
  if (quiz_id) items.push({ id: 'quiz', roomId, type: 'quiz', extraData: summary });
  if (is_room_completed && is_max_level && topic_revise_type === TopicReviseType.LEVEL_UP) {
    items.push({ id: 'completeDaily', roomId, type: 'completeDaily', extraData: summary });
  }
  return items;
}

export const popupSource = (popups: PopupApi, learner: PopupLearner): PopupSource => ({
  async pending() {
    if (!learner.isAuthorized()) return [];
    const reply = await popups.getAllPopup();
    if (!isSuccess(reply)) return [];
    await learner.refresh();
    return reply.data.flatMap((popup) => pendingItem(popup, learner.isGlobal()) ?? []);
  },

  async lessonSummary(roomId) {
    const reply = await popups.getLearningObjectiveAfterRoomEnded(roomId);
    return isSuccess(reply) && reply.data ? summaryItems(reply.data, roomId) : [];
  },

  async rating(roomId) {
    const reply = await popups.checkShowRateMod(roomId);
    const teacher = isSuccess(reply) ? reply.data : undefined;
    return teacher?.id ? [{ id: `RateMod-${roomId}`, roomId, type: 'rateMod', extraData: teacher }] : [];
  },
});
