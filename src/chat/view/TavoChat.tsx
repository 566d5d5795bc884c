import { type RefObject, useCallback, useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';

import { serviceClock } from '@/core/http';
import { useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { RoundButton, TalkList, type TalkListRef } from '@/ui';
import { column } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

import { ImagesSelected } from '../attachments/ImagesSelected';
import { BubbleMessage } from '../bubbles/BubbleMessage';
import type { Draft } from '../composer/draft';
import { ModalBrowserInChat, type ModalBrowserInChatRef } from '../composer/ModalBrowserInChat';
import { SuggestsMessage } from '../composer/SuggestsMessage';
import { TavoSuggestProvider } from '../composer/TavoSuggestProvider';
import { ToolBarMessage } from '../composer/ToolBarMessage';
import { type ChatViewMessage, keyOf, newMessageId } from '../talk/ChatViewMessage';
import type { Beginning } from '../talk/Conversation';
import { NoMessages } from './NoMessages';
import { useEarlierMessages } from './useEarlierMessages';

interface TavoChatProps {
  /** The channel's or the room's id. */
  conversationId: string;
  /** Newest first. */
  messages: readonly ChatViewMessage[];
  beginning: Beginning;
  onRefresh: () => void;
  messageListRef: RefObject<TalkListRef | null>;
  onSend: (messages: readonly ChatViewMessage[]) => void;
  onResendMessage: (message: ChatViewMessage) => void;
  /** False when earlier messages could not be had. */
  onLoadmoreMessages: () => Promise<boolean>;
  /** Others' texts can be translated and kept. */
  isAction?: boolean;
  initialText?: string;
  onInputTextChanged?: (text: string) => void;
}

/** Every chat of the app: the messages, newest at the bottom, and below them what the learner writes. */
export function TavoChat({
  conversationId,
  messages,
  beginning,
  onRefresh,
  messageListRef,
  onSend,
  onResendMessage,
  onLoadmoreMessages,
  isAction = false,
  initialText = '',
  onInputTextChanged,
}: TavoChatProps) {
  const { t } = useTranslation();
  const learner = useUserInfo();
  const [text, setText] = useState(initialText);
  const [isAway, setAway] = useState(false);
  const earlier = useEarlierMessages(messages, onLoadmoreMessages);
  const browser = useRef<ModalBrowserInChatRef>(null);

  const change = (next: string) => {
    setText(next);
    onInputTextChanged?.(next);
  };
  const send = (draft: Draft) => {
    const user = { _id: learner?.id ?? 0, name: learner?.name ?? '', avatar: learner?.avatar ?? '' };
    onSend([{ ...draft, _id: newMessageId(), user, createdAt: serviceClock.now() }]);
  };
  const openPage = useCallback((url: string) => {
    Keyboard.dismiss();
    browser.current?.open(url);
  }, []);
  const latest = useRef(messages);
  latest.current = messages;
  const scrollTo = useCallback(
    (message: ChatViewMessage) => {
      const index = latest.current.findIndex((other) => keyOf(other) === keyOf(message));
      // What the press has opened in the bubble has its height by then.
      setTimeout(() => messageListRef.current?.scrollToRow(index), SCROLLS_AFTER_MS);
    },
    [messageListRef],
  );

  return (
    <TavoSuggestProvider>
      <View style={styles.frame}>
        {messages.length === 0 ? (
          <NoMessages beginning={beginning} onRetry={onRefresh} />
        ) : (
          <TalkList
            ref={messageListRef}
            data={messages}
            keyExtractor={keyOf}
            renderItem={({ item, index }) => (
              <BubbleMessage
                currentMessage={item}
                previousMessage={messages[index + 1]}
                nextMessage={messages[index - 1]}
                position={item.user._id === learner?.id ? 'right' : 'left'}
                conversationId={conversationId}
                isAction={isAction}
                onResendMessage={onResendMessage}
                onScrollToItem={scrollTo}
                onOpenPage={openPage}
              />
            )}
            header={earlier.isLoading && <ActivityIndicator color={COLOR.gray[600]} style={styles.loading} />}
            onOldest={earlier.load}
            onAway={setAway}
          />
        )}
      </View>
      {/* As wide as the messages. */}
      <View style={column}>
        {isAway && (
          <RoundButton
            icon="arrowDown"
            size={24}
            diameter={44}
            color={COLOR.gray[900]}
            backgroundColor={COLOR.white}
            accessibilityLabel={t('chat.toNewest')}
            onPress={() => messageListRef.current?.scrollToNewest()}
            containerStyle={styles.newest}
          />
        )}
        <SuggestsMessage onSend={send} />
        <ImagesSelected />
        <ToolBarMessage text={text} onChangeText={change} onSend={send} />
      </View>
      <ModalBrowserInChat ref={browser} />
    </TavoSuggestProvider>
  );
}

const SCROLLS_AFTER_MS = 350;

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 0 },
  loading: { padding: 16 },
  newest: {
    position: 'absolute',
    end: 12,
    bottom: '100%',
    marginBottom: 8,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
  },
});
