import { useDeferredValue, useEffect, useRef } from 'react';

import type { ServerChatMessage } from '@/core/model/socialRecords';
import { useStateOf } from '@/core/State';
import { MQTTTopic, useMQTT } from '@/realtime';
import type { TalkListRef } from '@/ui';

import { type ChatViewMessage, keyOf } from './ChatViewMessage';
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

  // Drawn piece by piece: many new messages must not keep the learner's taps waiting.
  const messages = useDeferredValue(useStateOf(conversation.messages));
  const beginning = useDeferredValue(useStateOf(conversation.beginning));
  /** What the learner has sent, until it is drawn. */
  const sent = useRef<ChatViewMessage>(undefined);
  useEffect(() => {
    const { current } = sent;
    if (!current || !messages.some((message) => keyOf(message) === keyOf(current))) return;
    sent.current = undefined;
    messageListRef.current?.scrollToNewest();
  }, [messages]);

  return {
    messages,
    beginning,
    onRefresh: conversation.refresh,
    messageCountBadge: useStateOf(conversation.messageCountBadge),
    setMessageCountBadge: (count: number) => conversation.messageCountBadge.set(count),
    messageListRef,
    onResendMessage: conversation.resend,
    onLoadmoreMessages: conversation.loadEarlier,
    onSend(sending: readonly ChatViewMessage[]): Promise<void> {
      sent.current = sending[0];
      return conversation.send(sending);
    },
  };
}

export type UseConversation = ReturnType<typeof useConversation>;
