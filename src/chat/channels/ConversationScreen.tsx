import { useParams } from '@/shell/router';
import { Screen } from '@/ui';

import { TavoChatSendFileProvider } from '../attachments/TavoChatSendFileProvider';
import { TavoChatProvider, useTavoChat } from '../talk/TavoChatProvider';
import { TavoChat } from '../view/TavoChat';
import { ConversationHeader } from './ConversationHeader';
import { usePartnerStatus } from './usePartnerStatus';

/** The conversation with one friend. */
export default function ConversationScreen() {
  const { channel_id = '', channel_name, online_status } = useParams('ConversationScreen');
  const status = usePartnerStatus(channel_id, online_status);
  return (
    <Screen safeAreaEdges={['bottom']}>
      <ConversationHeader name={channel_name} status={status} />
      <TavoChatSendFileProvider>
        <TavoChatProvider conversationId={channel_id}>
          <ChatConversation />
        </TavoChatProvider>
      </TavoChatSendFileProvider>
    </Screen>
  );
}

function ChatConversation() {
  const chat = useTavoChat();
  return chat && <TavoChat {...chat} conversationId={chat.channelId} />;
}
