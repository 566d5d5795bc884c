import { useEffect, useRef } from 'react';

import type { ServerChatMessage } from '@/core/model/socialRecords';
import { useStateOf } from '@/core/State';
import { MQTTTopic, useMQTT } from '@/realtime';
import type { TalkListRef } from '@/ui';

import type { ChatViewMessage } from './ChatViewMessage';
import type { Conversation } from './Conversation';

interface LiveMessages {
  event: typeof MQTTTopic.chat_message | typeof MQTTTopic.channelMessage;
  isOurs: (message: ServerChatMessage) => boolean;
}

/** Keeps a conversation up to date while its screen stands, and gives what a chat view needs of it. */
export function useConversation(conversation: Conversation, { event, isOurs }: LiveMessages) {
  const events = useMQTT();
  const messageListRef = useRef<TalkListRef>(null);
  const latest = useRef(isOurs);
  useEffect(() => {
    latest.current = isOurs;
  });

  useEffect(() => {
    void conversation.refresh();
    const removals = [
      events.on(event, (message) => {
        if (latest.current(message)) conversation.receive(message);
      }),
      // What was written while there was no connection.
      events.on(MQTTTopic.connected, () => void conversation.refresh()),
    ];
    return () => {
      removals.forEach((remove) => remove());
      conversation.rest();
    };
  }, [conversation, event, events]);

  return {
    messages: useStateOf(conversation.messages),
    beginning: useStateOf(conversation.beginning),
    onRefresh: conversation.refresh,
    messageCountBadge: useStateOf(conversation.messageCountBadge),
    setMessageCountBadge: conversation.messageCountBadge.set,
    messageListRef,
    onResendMessage: conversation.resend,
    onLoadmoreMessages: conversation.loadEarlier,
    async onSend(messages: readonly ChatViewMessage[]): Promise<void> {
      const sent = conversation.send(messages);
      // Once the message is drawn: the list would keep its place with a new row, and end a movement under way.
      requestAnimationFrame(() => messageListRef.current?.scrollToNewest());
      await sent;
    },
  };
}

export type UseConversation = ReturnType<typeof useConversation>;
