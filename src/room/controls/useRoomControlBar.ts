import { useEffect, useState } from 'react';

import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';
import { appState } from '@/platform/appState';
import { MQTTTopic, useAgora, useMQTT, useRoom } from '@/realtime';
import { setMicroEnabled } from '@/realtime/media/useAgora';
import { media } from '@/realtime/services';

import { useOwnRights } from '../notices/useOwnRights';
import { ChatNews } from './chat/ChatNews';
import { microIcon } from './microphone/microIcon';
import { Microphone } from './microphone/Microphone';

/** One for all bars that stand on each other: they would close what another one has opened. */
const microphone = new Microphone({ isJoined: media.isJoined, isMuted: media.isMuted, setMicroEnabled });

/** The learner's microphone, and what comes in the lesson's chat while that isn't on the screen. */
export function useRoomControlBar(isChatShown: boolean) {
  const { room, currentState } = useRoom();
  const { isMuted, isJoined } = useAgora();
  const { isHoldToTalk } = useOwnRights();
  const userId = useUserInfo()?.id;
  const events = useMQTT();
  const [news] = useState(() => new ChatNews());
  const roomId = currentState === 'joined' ? room?.id : undefined;

  useEffect(() => microphone.start(), []);
  useEffect(() => appState.listen((isActive) => isActive || microphone.letGo()), []);
  useEffect(() => microphone.follow(isHoldToTalk), [isHoldToTalk]);
  useEffect(() => news.watch(isChatShown), [news, isChatShown]);
  useEffect(() => {
    if (!roomId) return;
    const stop = events.on(MQTTTopic.chat_message, (message) => {
      if (message.room_id === roomId && message.sender.id !== userId) news.add(message);
    });
    return () => {
      stop();
      news.clear();
    };
  }, [events, news, roomId, userId]);

  return {
    microphone,
    microIcon: microIcon(isHoldToTalk, isMuted),
    isMicroOpen: isJoined && !isMuted,
    /** With nobody there to hear them, learners need no microphone. */
    canTalk: isJoined && room?.moderator !== undefined,
    messageCountBadge: useStateOf(news.count),
    newMessage: useStateOf(news.newMessage),
  };
}
