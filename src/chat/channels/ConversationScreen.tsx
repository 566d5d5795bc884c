import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useParams } from '@/shell/router';
import { Screen } from '@/ui';

import { TavoChatSendFileProvider } from '../attachments/TavoChatSendFileProvider';
import { TavoChatProvider, useTavoChat } from '../talk/TavoChatProvider';
import { TavoChat } from '../view/TavoChat';
import { ConversationTitle } from './ConversationTitle';
import { usePartnerStatus } from './usePartnerStatus';

/** The conversation with one friend. */
export default function ConversationScreen() {
  const { channel_id = '', channel_name, online_status } = useParams('ConversationScreen');
  const navigation = useNavigation();
  const status = usePartnerStatus(channel_id, online_status);
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <ConversationTitle name={channel_name} status={status} /> });
  }, [navigation, channel_name, status]);
  return (
    <Screen safeAreaEdges={['bottom']} contentContainerStyle={styles.talk}>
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

const styles = StyleSheet.create({
  talk: { width: '100%', maxWidth: 720, alignSelf: 'center' },
});
