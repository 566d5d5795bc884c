import { memo } from 'react';

import { loadString, remove, saveString, StorageKey } from '@/platform/storage';

import { RoomTalkChatProvider, useRoomTalkChat } from '../talk/RoomTalkChatProvider';
import { TavoChat } from '../view/TavoChat';

const DRAFT = StorageKey.ROOM_CURRENT_INPUT_TEXT;

/** A lesson's chat with everything that it needs. What else changes in the lesson doesn't draw it anew. */
export default memo(function RoomTalk({ roomId }: { roomId: string }) {
  return (
    <RoomTalkChatProvider key={roomId} roomId={roomId}>
      <RoomChat />
    </RoomTalkChatProvider>
  );
});

/** What the learner has not sent is still there when it opens again. */
function RoomChat() {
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
