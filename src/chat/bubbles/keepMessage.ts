import {
  deleteUserSaveMessagesAction,
  fetchUserSaveMessagesInRoomAction,
  postUserSaveMessagesAction,
} from '@/core/store/noteActions';
import { store } from '@/core/store/store';

import type { ChatViewMessage } from '../talk/ChatViewMessage';

/** Puts a message of a room among the learner's notes, or takes it out of them. Raises what the service refuses. */
export async function keepMessage({ _id, id = _id, text }: ChatViewMessage, room_id: string, keep: boolean) {
  const { dispatch, getState } = store;
  try {
    if (keep) {
      const { payload } = await dispatch(postUserSaveMessagesAction({ content: text, room_id, message_id: id }));
      if (!payload) await dispatch(fetchUserSaveMessagesInRoomAction({ room_id }));
      return;
    }
    const note = getState().note.messagesNote?.find((known) => known.room_id === room_id);
    const entry = note?.contents.find(({ message_id }) => message_id === id || message_id === _id);
    if (note && entry) await dispatch(deleteUserSaveMessagesAction({ id: note.id, message_id: entry.message_id }));
  } catch (error) {
    // The change may have arrived, and only its answer been lost: the service's list tells.
    void dispatch(fetchUserSaveMessagesInRoomAction({ room_id }));
    throw error;
  }
}
