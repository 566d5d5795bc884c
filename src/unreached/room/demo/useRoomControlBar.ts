import { useEffect, useState } from 'react';

import { useUserInfo } from '@/core/store/accessors';
import { MQTTTopic, useMQTT, useRoom } from '@/realtime';
import { useRoomTopicInfo } from '@/room/content/RTopicInfoProvider';
import { useRoomControlBar as useLessonBar } from '@/room/controls/useRoomControlBar';
import { useSticker } from '@/room/stickers/RoomStickerProvider';

/** How often the learner has written from elsewhere since the chat was last open here. */
function useOwnMessages(isChatShown: boolean): number {
  const events = useMQTT();
  const roomId = useRoom().room?.id;
  const userId = useUserInfo()?.id;
  const [count, setCount] = useState(0);
  useEffect(() => {
    setCount(0);
    if (isChatShown || !roomId) return;
    return events.on(MQTTTopic.chat_message, (message) => {
      if (message.room_id === roomId && message.sender.id === userId) setCount((before) => before + 1);
    });
  }, [events, isChatShown, roomId, userId]);
  return count;
}

/** What the older bar shows: a lesson's microphone and chat, the topic's lists and the stickers. */
export function useRoomControlBar() {
  const { room, slideURL } = useRoom();
  const { selectedTab, setSelectedTab, buttons } = useRoomTopicInfo();
  const [showChat, setShowChat] = useState(false);
  const { messageCountBadge, ...lesson } = useLessonBar(showChat);
  const ownMessages = useOwnMessages(showChat);
  return {
    ...lesson,
    messageCountBadge: messageCountBadge + ownMessages,
    showChat,
    setShowChat,
    willRenderTranscriptButton: room !== undefined && room.transcript_status !== 0,
    /** Slides have them all. */
    topicTabs: slideURL ? [] : buttons,
    selectedTab,
    setSelectedTab,
    stickerManager: useSticker(),
  };
}
