import { memo } from 'react';

import { RoomTalkChatProvider } from '../talk/RoomTalkChatProvider';
import RoomChat from './RoomChat';

/** A lesson's chat with everything that it needs. What else changes in the lesson doesn't draw it anew. */
export default memo(function RoomTalk({ roomId }: { roomId: string }) {
  return (
    <RoomTalkChatProvider key={roomId} roomId={roomId}>
      <RoomChat />
    </RoomTalkChatProvider>
  );
});
