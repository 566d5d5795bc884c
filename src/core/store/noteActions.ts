import { isFulfilled, type UnknownAction } from '@reduxjs/toolkit';

import { $t } from '@/i18n';

import { api } from '../api';
import type { NewNote } from '../api/user';
import { expectSuccess, serviceClock, type Success } from '../http';
import { SaveMessageType } from '../model/enums';
import { ERROR_CODE } from '../model/errorCodes';
import type { SavedNote, SavedNotes } from '../model/socialRecords';
import { $notifier } from '../notices';
import { write } from '../write';
import { asyncAction, hasFailed } from './asyncAction';
import { effects } from './middleware';

/** The service may leave the time of a change to us. */
const dated = (note?: SavedNote): SavedNote | undefined =>
  note && { ...note, updated_at: note.updated_at || serviceClock.now() / 1000 };

interface Shown {
  note: { messagesNote?: SavedNote[]; metaMessageNote?: SavedNotes['meta'] };
}

/**
 * The answer to one message holds its whole note: it would bring back what has been changed in it meanwhile. Then it
 * gives nothing, and the list is to be asked.
 */
async function save(
  change: Promise<Success<SavedNote | undefined>>,
  find: (note: SavedNote) => boolean,
  getState: () => unknown,
): Promise<SavedNote | undefined> {
  const shown = () => (getState() as Shown).note.messagesNote?.find(find);
  const before = shown();
  const { data } = await change;
  return shown() === before ? dated(data) : undefined;
}

const newest = async () => expectSuccess(await api.user.getUserSaveMessages({ limit: 10 })).data?.data ?? [];

/** The note that has this remark of the learner's own, or this message of a room. */
async function findNote({ content, room_id, message_id }: NewNote) {
  const notes = room_id ? expectSuccess(await api.user.getUserSaveMessagesInRoom({ room_id })).data : await newest();
  return notes.find(({ type, contents }) =>
    room_id
      ? contents.some((entry) => entry.message_id === message_id)
      : type === SaveMessageType.CUSTOM && contents[0]?.content === content,
  );
}

const keep = write(api.user.postUserSaveMessages, { findFirst: findNote });

const edit = write(api.user.putEditSaveMessages, {
  async find({ id, message_id, content }) {
    const note = (await newest()).find((known) => known.id === id);
    return note?.contents.some((entry) => entry.message_id === message_id && entry.content === content) && note;
  },
});

export const postUserSaveMessagesAction = asyncAction('postUserSaveMessages', (note: NewNote, { getState }) =>
  save(keep(note), ({ room_id }) => Boolean(room_id) && room_id === note.room_id, getState),
);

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
  (entry: Parameters<typeof edit>[0], { getState }) => save(edit(entry), ({ id }) => id === entry.id, getState),
);
export const deleteUserSaveMessagesAction = asyncAction(
  'deleteUserSaveMessages',
  write(api.user.deleteUserSaveMessages, { gone: ERROR_CODE.SAVE_MESSAGE_NOT_FOUND }),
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
