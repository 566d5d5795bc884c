import { createContext, type ReactNode, type RefObject, useContext, useEffect, useMemo, useRef } from 'react';

import type { SavedNote } from '@/core/model/socialRecords';
import { fetchUserSaveMessagesInRoomAction } from '@/core/store/noteActions';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { MQTTTopic } from '@/realtime';

import type { ChatViewMessage } from './ChatViewMessage';
import { roomConversation } from './conversations';
import { type UseConversation, useConversation } from './useConversation';

interface RoomTalkChat extends UseConversation {
  roomId: string;
  /** What was typed and not sent, for a chat that opens again in the same stay. */
  unsent: RefObject<string>;
}

const Context = createContext<RoomTalkChat | undefined>(undefined);

/** Marks what the learner has kept of a room's chat. Notes name a message by either of its ids. */
function savedMarks(messages: readonly ChatViewMessage[], note?: SavedNote): readonly ChatViewMessage[] {
  if (!note) return messages;
  const kept = new Set(note.contents.map(({ message_id }) => message_id));
  return messages.map((message) => {
    const saved = kept.has(message._id) || (message.id !== undefined && kept.has(message.id));
    return saved ? { ...message, saved } : message;
  });
}

interface RoomTalkChatProviderProps {
  roomId: string;
  children: ReactNode;
}

/** Holds the chat of one room, be it a lesson or a group room. Whoever joins the room follows its chat's events. */
export function RoomTalkChatProvider({ roomId, children }: RoomTalkChatProviderProps) {
  const dispatch = useAppDispatch();
  const conversation = useConversation(roomConversation(roomId), {
    event: MQTTTopic.chat_message,
    isOurs: ({ room_id }) => room_id === roomId,
  });
  const note = useAppSelector(({ note: { messagesNote } }) => messagesNote?.find(({ room_id }) => room_id === roomId));
  useEffect(() => void dispatch(fetchUserSaveMessagesInRoomAction({ room_id: roomId })), [dispatch, roomId]);
  const messages = useMemo(() => savedMarks(conversation.messages, note), [conversation.messages, note]);
  const unsent = useRef('');
  return <Context value={{ ...conversation, messages, roomId, unsent }}>{children}</Context>;
}

/** The room's chat; none outside a room. */
export const useRoomTalkChat = (): RoomTalkChat | undefined => useContext(Context);
