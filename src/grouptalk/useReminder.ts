import type { GroupRoom } from '@/core/model/communityRoom';
import { cancelReminderAction, registerReminderAction } from '@/core/store/groupTalk/actions';
import { store } from '@/core/store/store';
import { useTask } from '@/core/useTask';

/** Has the learner reminded when a room starts, or no longer. The store tells how it went. */
export const useReminder = ({ id, isSubscribed }: GroupRoom) =>
  useTask(
    () => store.dispatch(isSubscribed ? cancelReminderAction(id) : registerReminderAction(id)),
    () => undefined,
  );
