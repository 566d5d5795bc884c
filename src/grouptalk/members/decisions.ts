import { EVENT_EMITTER } from '@/core/events';
import type { GroupMember } from '@/core/model/communityRoom';
import { RoleMemberT } from '@/core/model/communityRoomEnums';
import {
  inviteUserToSpeakAction,
  moveSpeakerToListenerAction,
  removeRoleAdminAction,
  setRoleAdminAction,
  updateCameraPermissionAction,
} from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';
import type { TranslationKey } from '@/i18n';

type Decide = (communityRoomId: string, userId: number) => unknown;

const { dispatch } = store;

/** What can be decided about a member, by what stands on its button. */
const DECISIONS = {
  'roomTalk.setAsListener': (communityRoomId, targetUserId) =>
    dispatch(moveSpeakerToListenerAction({ communityRoomId, targetUserId })),
  'roomTalk.setAsSpeaker': (communityRoomId, userId) => dispatch(inviteUserToSpeakAction({ communityRoomId, userId })),
  'roomTalk.setAsAdmin': (communityRoomId, targetUserId) =>
    dispatch(setRoleAdminAction({ communityRoomId, targetUserId })),
  'roomTalk.removeAdministration': (communityRoomId, targetUserId) =>
    dispatch(removeRoleAdminAction({ communityRoomId, targetUserId })),
  'roomTalk.openCamera': (communityRoomId, targetUserId) =>
    dispatch(updateCameraPermissionAction({ communityRoomId, targetUserId, status: true })),
  'roomTalk.closeCamera': (communityRoomId, targetUserId) =>
    dispatch(updateCameraPermissionAction({ communityRoomId, targetUserId, status: false })),
  'roomTalk.kickOut': (communityRoomId, userId) =>
    EVENT_EMITTER.OPEN_MODAL_KICKED_USER.emit({ isRequestKickUser: true, communityRoomId, userId }),
} satisfies Partial<Record<TranslationKey, Decide>>;

export type Decision = keyof typeof DECISIONS;

/** Only the host makes admins. Listeners can only be asked to speak, or removed. */
export function decisionsAbout(
  { role, allowCamera }: Pick<GroupMember, 'role' | 'allowCamera'>,
  isSpeaker: boolean,
  isHost: boolean,
): Decision[] {
  if (!isSpeaker) return ['roomTalk.setAsSpeaker', 'roomTalk.kickOut'];
  const isAdmin = role === RoleMemberT.ADMIN;
  return [
    'roomTalk.setAsListener',
    ...(isHost ? ([isAdmin ? 'roomTalk.removeAdministration' : 'roomTalk.setAsAdmin'] as const) : []),
    allowCamera ? 'roomTalk.closeCamera' : 'roomTalk.openCamera',
    'roomTalk.kickOut',
  ];
}

export const decide = (decision: Decision, communityRoomId: string, userId: number): void =>
  void DECISIONS[decision](communityRoomId, userId);
