import { useEffect } from 'react';

import { useChat } from '@/realtime';

import { TavoChatSendFileProvider } from '../attachments/TavoChatSendFileProvider';
import { TavoChatProvider, useTavoChat } from '../talk/TavoChatProvider';
import { TavoChat } from '../view/TavoChat';

/** The learner's conversation with the Tavo team. */
export function ChatWithSupport() {
  const { summary, syncSummary } = useChat();
  const channelId = summary?.support_channel_id ?? '';
  useEffect(() => {
    if (!channelId) void syncSummary();
  }, [channelId, syncSummary]);
  return (
    <TavoChatSendFileProvider>
      <TavoChatProvider conversationId={channelId}>
        <ChatSupportScreen />
      </TavoChatProvider>
    </TavoChatSendFileProvider>
  );
}

function ChatSupportScreen() {
  const chat = useTavoChat();
  if (!chat) return null;
  const { channelId, messages, messageListRef, onSend, onResendMessage, onLoadmoreMessages } = chat;
  return (
    <TavoChat
      conversationId={channelId}
      messages={messages}
      messageListRef={messageListRef}
      onSend={onSend}
      onResendMessage={onResendMessage}
      onLoadmoreMessages={onLoadmoreMessages}
    />
  );
}
