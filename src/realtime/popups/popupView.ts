import type { ComponentType } from 'react';

import type { RoomCompletionInfo, UserPopup } from '@/core/model/afterLessonRecords';
import type { Id } from '@/core/model/Id';

import { LevelUpAction, type PopupItem, RateType } from './types';

/** The views that popups show, by kind, and what each is given. */
interface PopupViewProps {
  modKicked: { modName: string };
  rateMod: { modAvatar: string; modId: number; modName: string; roomId: string };
  completeRoadmap: { data: RoomCompletionInfo };
  completeDaily: { data: RoomCompletionInfo };
  leaveRoomTracking: { roomId: string };
  leaveRoomWarning: { message: string };
  scheduleCancelled: { id: Id };
  quickRate: { data: UserPopup };
  noLevelUp: { data: UserPopup };
  levelUp: { data: UserPopup };
  levelUpGlobal: { data: UserPopup };
  quiz: { quizId: Id; roomId: string };
}
export type PopupKind = keyof PopupViewProps;

/** What `app/` hands in. A popup whose view is missing is passed over. */
export type PopupViews = { [Kind in PopupKind]: ComponentType<PopupViewProps[Kind]> | undefined };

type PopupView = { [Kind in PopupKind]: { kind: Kind; props: PopupViewProps[Kind] } }[PopupKind];

function levelView(data: UserPopup): PopupView {
  const { rating_type, level_up_action, level = 0 } = data.data?.level_up ?? {};
  if (rating_type === RateType.QUICK_REVIEW) return { kind: 'quickRate', props: { data } };
  const isRise = level_up_action === LevelUpAction.LEVEL_UP || level_up_action === LevelUpAction.SUB_LEVEL_UP;
  const isNoRise = level_up_action === LevelUpAction.NO_LEVEL_UP || (isRise && level < 0);
  return { kind: isNoRise ? 'noLevelUp' : 'levelUp', props: { data } };
}

export function popupView(item: PopupItem): PopupView {
  const { roomId } = item;
  switch (item.type) {
    case 'modKicked':
      return { kind: item.type, props: { modName: item.extraData.name } };
    case 'rateMod': {
      const { avatar, id, name } = item.extraData;
      return { kind: item.type, props: { modAvatar: avatar, modId: id, modName: name, roomId } };
    }
    case 'completeRoadmap':
    case 'completeDaily':
      return { kind: item.type, props: { data: item.extraData } };
    case 'leaveRoomTracking':
      return { kind: item.type, props: { roomId } };
    case 'leaveRoomWarning':
      return { kind: item.type, props: { message: item.extraData } };
    case 'scheduleCancelled':
      return { kind: item.type, props: { id: item.id } };
    case 'levelUp':
      return levelView(item.extraData);
    case 'levelUpGlobal':
      return { kind: item.type, props: { data: item.extraData } };
    case 'quiz':
      return { kind: item.type, props: { quizId: item.extraData.quiz_id ?? '', roomId: item.extraData.room_id ?? '' } };
  }
}
