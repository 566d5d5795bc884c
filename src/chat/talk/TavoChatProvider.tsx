import { createContext, type ReactNode, useContext } from 'react';

import { MQTTTopic } from '@/realtime';

import { useTavoChatSendFile } from '../attachments/TavoChatSendFileProvider';
import { channelConversation } from './conversations';
import { type UseConversation, useConversation } from './useConversation';

interface TavoChat extends UseConversation {
  channelId: string;
}

const Context = createContext<TavoChat | undefined>(undefined);

interface TavoChatProviderProps {
  /** "" as long as it is not known. */
  conversationId: string;
  children: ReactNode;
}

/** Holds the conversation of the support channel, or that of two friends. */
export const TavoChatProvider = ({ conversationId, children }: TavoChatProviderProps) =>
  // An id that comes late brings its own conversation.
  conversationId ? (
    <Channel key={conversationId} conversationId={conversationId}>
      {children}
    </Channel>
  ) : (
    children
  );

function Channel({ conversationId, children }: TavoChatProviderProps) {
  const { setImage, setAttachments } = useTavoChatSendFile();
  const conversation = useConversation(channelConversation(conversationId), {
    event: MQTTTopic.channelMessage,
    isOurs: ({ channel_id }) => channel_id === conversationId,
  });
  const onSend: UseConversation['onSend'] = (messages) => {
    setImage([]);
    setAttachments([]);
    return conversation.onSend(messages);
  };
  return <Context value={{ ...conversation, onSend, channelId: conversationId }}>{children}</Context>;
}

/** The channel's conversation; none in a lesson's chat, or before the channel is known. */
export const useTavoChat = (): TavoChat | undefined => useContext(Context);
