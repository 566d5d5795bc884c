import { isFulfilled, type UnknownAction } from '@reduxjs/toolkit';

import { $t } from '@/i18n';

import { api } from '../api';
import { expectGone, expectSuccess } from '../http';
import { ERROR_CODE } from '../model/errorCodes';
import type { SavedNote, SavedNotes } from '../model/socialRecords';
import { $notifier } from '../notices';
import { asyncAction, hasFailed } from './asyncAction';
import { effects } from './middleware';

/** The service may leave the time of a change to us. */
const dated = (note?: SavedNote): SavedNote | undefined =>
  note && { ...note, updated_at: note.updated_at || Date.now() / 1000 };

export const postUserSaveMessagesAction = asyncAction(
  'postUserSaveMessages',
  async (note: Parameters<typeof api.user.postUserSaveMessages>[0]) =>
    dated(expectSuccess(await api.user.postUserSaveMessages(note)).data),
);

interface Shown {
  note: { messagesNote?: SavedNote[]; metaMessageNote?: SavedNotes['meta'] };
}

/** Gives nothing if the list that a further page was to continue has been replaced meanwhile. */
export const fetchUserSaveMessagesAction = asyncAction(
  'fetchUserSaveMessages',
  async (page: Parameters<typeof api.user.getUserSaveMessages>[0], { getState }): Promise<SavedNotes | undefined> => {
    const shown = () => (getState() as Shown).note;
    for (;;) {
      const before = shown();
      const { data } = expectSuccess(await api.user.getUserSaveMessages(page));
      if (page.before) return shown().metaMessageNote === before.metaMessageNote ? data : undefined;
      // What was saved or deleted meanwhile can be missing in this answer, or still be there.
      if (shown().messagesNote === before.messagesNote) return data;
    }
  },
);
export const fetchUserSaveMessagesInRoomAction = asyncAction(
  'fetchUserSaveMessagesInRoom',
  async (room: Parameters<typeof api.user.getUserSaveMessagesInRoom>[0]) =>
    expectSuccess(await api.user.getUserSaveMessagesInRoom(room)).data,
);
export const putEditSaveMessagesAction = asyncAction(
  'putEditSaveMessages',
  async (entry: Parameters<typeof api.user.putEditSaveMessages>[0], { getState }) => {
    const shown = () => (getState() as Shown).note.messagesNote?.find(({ id }) => id === entry.id);
    const before = shown();
    const { data } = expectSuccess(await api.user.putEditSaveMessages(entry));
    // The answer holds the whole note: it would bring back what was deleted or changed in it meanwhile.
    return shown() === before ? dated(data) : undefined;
  },
);
export const deleteUserSaveMessagesAction = asyncAction(
  'deleteUserSaveMessages',
  async (entry: Parameters<typeof api.user.deleteUserSaveMessages>[0]) =>
    expectGone(api.user.deleteUserSaveMessages(entry), ERROR_CODE.SAVE_MESSAGE_NOT_FOUND),
);

const hasSaved = isFulfilled(postUserSaveMessagesAction, putEditSaveMessagesAction);

// Without a note that can be shown the list has it. In a lesson's chat nobody sees that list.
effects.startListening({
  predicate: (action: UnknownAction) => hasSaved(action) && !action.payload && !('room_id' in action.meta.arg),
  effect: (_, { dispatch }) => void dispatch(fetchUserSaveMessagesAction({ limit: 10 })),
});

const TOLD = [
  { action: postUserSaveMessagesAction, text: 'vocabulary.noteError' },
  { action: putEditSaveMessagesAction, text: 'vocabulary.noteEditError' },
  { action: deleteUserSaveMessagesAction, text: 'vocabulary.noteDeleteError' },
] as const;

for (const { action, text } of TOLD) {
  effects.startListening({
    matcher: hasFailed(action),
    effect: ({ error }) => $notifier.error(error.message || $t(text)),
  });
}
