import { loadString, remove, saveString, StorageKey } from '@/platform/storage';

import { useRoomTalkChat } from '../talk/RoomTalkChatProvider';
import { TavoChat } from '../view/TavoChat';

const DRAFT = StorageKey.ROOM_CURRENT_INPUT_TEXT;

/** The chat of a lesson. What the learner has not sent is still there when it opens again. */
export default function RoomChat() {
  const chat = useRoomTalkChat();
  if (!chat) return null;
  return (
    <TavoChat
      {...chat}
      conversationId={chat.roomId}
      onSend={(sent) => {
        remove(DRAFT);
        void chat.onSend(sent);
      }}
      isAction
      initialText={loadString(DRAFT)}
      // Deleted by hand, the last text comes back the next time.
      onInputTextChanged={(text) => text && saveString(DRAFT, text)}
    />
  );
}
