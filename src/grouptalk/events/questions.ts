import { $toash } from '@/core/notices';
import {
  acceptInviteToSpeakAction,
  inviteUserToSpeakAction,
  rejectInviteToSpeakAction,
  rejectRaiseHandRequestAction,
} from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';

const SHOWS_FOR_MS = 5000;

interface Question {
  /** Whom it is about. */
  user_id: number;
  message: string;
  avatar: string;
}

function ask({ user_id, message, avatar }: Question, onAccept: () => void, onReject: () => void): void {
  const closing = (answer: () => void) => () => {
    $toash.hide();
    answer();
  };
  $toash.show({
    type: 'requireInvite',
    text1: message,
    visibilityTime: SHOWS_FOR_MS,
    about: user_id,
    props: { avatar, onAccept: closing(onAccept), onReject: closing(onReject) },
  });
}

/** Asks the learner, who has been invited to speak. What follows comes as events of the room. */
export const askInvited = (event: Question, roomId: string): void =>
  ask(
    event,
    () => void store.dispatch(acceptInviteToSpeakAction(roomId)),
    () => void store.dispatch(rejectInviteToSpeakAction(roomId)),
  );

/** Asks a learner who leads the room whether somebody with a raised hand may speak. */
export function askAboutHand(event: Question, communityRoomId: string): void {
  const speaker = { communityRoomId, userId: event.user_id };
  ask(
    event,
    () => void store.dispatch(inviteUserToSpeakAction(speaker)),
    () => void store.dispatch(rejectRaiseHandRequestAction(speaker)),
  );
}
