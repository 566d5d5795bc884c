import { isFulfilled, isPending, isRejected } from '@reduxjs/toolkit';

import { $t } from '@/i18n';

import { isDeclined, messageOf } from '../../http';
import { $loading, $toash } from '../../notices';
import { session } from '../../session/session';
import { hasFailed } from '../asyncAction';
import { effects } from '../middleware';
import {
  acceptInviteToSpeakAction,
  cancelReminderAction,
  changeTopicAction,
  createCommunityRoomAction,
  createFeedbackAction,
  getCurrentCommunityRoomAction,
  getListRaiseHandRequestAction,
  inviteUserToSpeakAction,
  joinRoomAction,
  kickMemberAction,
  leaveCommunityRoomAction,
  moveSpeakerToListenerAction,
  raiseHandCreateAction,
  registerReminderAction,
  rejectRaiseHandRequestAction,
  removeRoleAdminAction,
  setRoleAdminAction,
  updateCameraPermissionAction,
} from './actions';

/** What the learner sees and hears of the community-room actions beside the state: the overlay and the toasts. */

const COVERED = [createCommunityRoomAction, leaveCommunityRoomAction, getListRaiseHandRequestAction] as const;
/** Their callers may have put the overlay up. */
const UNCOVERING = [...COVERED, joinRoomAction, getCurrentCommunityRoomAction] as const;

effects.startListening({ matcher: isPending(...COVERED), effect: $loading.show });
effects.startListening({ matcher: isFulfilled(...UNCOVERING), effect: $loading.hide });
effects.startListening({ matcher: isRejected(...UNCOVERING), effect: $loading.hide });
// The answer of an ended session never arrives, so it cannot take the overlay away.
session.onEnd($loading.hide);

const fail = (message?: string) => $toash.show({ type: 'error', text1: messageOf({ message }) });

/** Whatever keeps them from being done is told. */
const WANTED = [
  createCommunityRoomAction,
  joinRoomAction,
  raiseHandCreateAction,
  getListRaiseHandRequestAction,
  acceptInviteToSpeakAction,
  inviteUserToSpeakAction,
  rejectRaiseHandRequestAction,
  moveSpeakerToListenerAction,
  setRoleAdminAction,
  removeRoleAdminAction,
  updateCameraPermissionAction,
  kickMemberAction,
  changeTopicAction,
] as const;

effects.startListening({
  matcher: hasFailed(...WANTED),
  effect: ({ error }) => fail(error.message),
});

// Without an answer the service hears of it later.
effects.startListening({
  matcher: hasFailed(leaveCommunityRoomAction),
  effect: ({ error }) => void (isDeclined(error) && fail(error.message)),
});

/** Actions whose outcome is always told, with the words for a reply that brings none. */
const TOLD = [
  { action: registerReminderAction, success: () => 'Reminder successfully', failure: 'Reminder failed' },
  { action: cancelReminderAction, success: () => 'Cancel reminder successfully', failure: 'Cancel reminder failed' },
  { action: createFeedbackAction, success: () => $t('profile.purchasehistory.success'), failure: 'Feedback failed' },
];

for (const { action, success, failure } of TOLD) {
  effects.startListening({
    actionCreator: action.fulfilled,
    effect: ({ payload }) => $toash.show({ type: 'success', text1: payload.message || success() }),
  });
  effects.startListening({
    matcher: hasFailed(action),
    effect: ({ error }) => fail(error.message || failure),
  });
}
