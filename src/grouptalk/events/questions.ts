import {
  acceptInviteToSpeakAction,
  inviteUserToSpeakAction,
  rejectInviteToSpeakAction,
  rejectRaiseHandRequestAction,
} from '@/core/store/groupTalk/actions';
import { $toash } from '@/core/notices';
import { store } from '@/core/store/store';

const VISIBILITY_TIME = 5000;

interface Asked {
  user_id: number;
  message: string;
  avatar: string;
}

function ask({ user_id, message, avatar }: Asked, onAccept: () => void, onReject: () => void): void {
  const answered = (answer: () => void) => () => {
    $toash.hide();
    answer();
  };
  $toash.show({
    type: 'requireInvite',
    text1: message,
    visibilityTime: VISIBILITY_TIME,
    about: user_id,
    props: { avatar, onAccept: answered(onAccept), onReject: answered(onReject) },
  });
}

/** The learner may speak, if they like. The room's events tell what follows. */
export const askToSpeak = (event: Asked, roomId: string): void =>
  ask(
    event,
    () => void store.dispatch(acceptInviteToSpeakAction(roomId)),
    () => void store.dispatch(rejectInviteToSpeakAction(roomId)),
  );

/** Somebody would like to speak: for the host and the admins. */
export function askForFloor(event: Asked, communityRoomId: string): void {
  const speaker = { communityRoomId, userId: event.user_id };
  ask(
    event,
    () => void store.dispatch(inviteUserToSpeakAction(speaker)),
    () => void store.dispatch(rejectRaiseHandRequestAction(speaker)),
  );
}
