import { RoomTalk } from '@/chat';
import { useRoom } from '@/realtime';
import { useLast } from '@/ui/motion';

/** The chat stands as long as the lesson's page does, also when the room is over. */
export function ChatTab() {
  const { room } = useRoom();
  const roomId = useLast(room?.id);
  return roomId ? <RoomTalk roomId={roomId} /> : null;
}
