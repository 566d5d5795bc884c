import { createSlice } from '@reduxjs/toolkit';

import type { SavedNote, SavedNotes } from '../model/socialRecords';
import { uniqueById } from '../uniqueById';
import {
  deleteUserSaveMessagesAction,
  fetchUserSaveMessagesAction,
  fetchUserSaveMessagesInRoomAction,
  postUserSaveMessagesAction,
  putEditSaveMessagesAction,
} from './noteActions';

interface NoteState {
  /** Absent until the first notes have arrived. */
  messagesNote?: SavedNote[];
  /** Its `next` leads to the following page of the whole list. */
  metaMessageNote?: SavedNotes['meta'];
}

const newestFirst = (notes: SavedNote[]): SavedNote[] => [...notes].sort((a, b) => b.updated_at - a.updated_at);

/** A note that holds nothing else goes as a whole. */
const withoutEntry = (notes: SavedNote[], id: unknown, messageId: string): SavedNote[] =>
  notes.flatMap((note) => {
    if (note.id !== id) return [note];
    const contents = note.contents.filter(({ message_id }) => message_id !== messageId);
    return contents.length > 0 ? [{ ...note, contents }] : [];
  });

/** Messages of lessons and remarks that the learner keeps. */
export const noteSlice = createSlice({
  name: 'note',
  initialState: {} as NoteState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(postUserSaveMessagesAction.fulfilled, (state, { payload }) => {
        if (payload) state.messagesNote = newestFirst(uniqueById([payload, ...(state.messagesNote ?? [])]));
      })
      .addCase(fetchUserSaveMessagesAction.fulfilled, (state, { payload, meta }) => {
        if (!payload) return;
        const { data } = payload;
        state.messagesNote = meta.arg.before ? uniqueById([...(state.messagesNote ?? []), ...data]) : data;
        state.metaMessageNote = payload.meta;
      })
      .addCase(fetchUserSaveMessagesInRoomAction.fulfilled, (state, { payload }) => {
        if (payload.length > 0) state.messagesNote = uniqueById([...payload, ...(state.messagesNote ?? [])]);
      })
      .addCase(putEditSaveMessagesAction.fulfilled, (state, { payload }) => {
        if (!payload) return;
        const notes = state.messagesNote ?? [];
        state.messagesNote = newestFirst(notes.map((note) => (note.id === payload.id ? payload : note)));
      })
      .addCase(deleteUserSaveMessagesAction.fulfilled, (state, { meta }) => {
        const { id, message_id } = meta.arg;
        state.messagesNote = withoutEntry(state.messagesNote ?? [], id, message_id);
      }),
});

export const NoteActions = noteSlice.actions;
