import { RoomTalkChatProvider } from '../talk/RoomTalkChatProvider';
import { RoomChat } from './RoomChat';

/** A lesson's chat with everything that it needs. */
export default function RoomTalk({ roomId }: { roomId: string }) {
  return (
    <RoomTalkChatProvider key={roomId} roomId={roomId}>
      <RoomChat />
    </RoomTalkChatProvider>
  );
}
