import { useRoomTalkChat } from '../talk/RoomTalkChatProvider';
import { TavoChat } from '../view/TavoChat';

/** The chat of a group room. What the learner has not sent stays until they leave: the next room has others in it. */
export default function GroupRoomChat() {
  const chat = useRoomTalkChat();
  if (!chat) return null;
  const { unsent } = chat;
  return (
    <TavoChat
      {...chat}
      conversationId={chat.roomId}
      initialText={unsent.current}
      onInputTextChanged={(text) => {
        unsent.current = text;
      }}
    />
  );
}
