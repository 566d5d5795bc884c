import { StyleSheet, View } from 'react-native';

import { I18Text, Icon, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { ChatViewMessage } from '../talk/ChatViewMessage';

interface TextStatusProps {
  message: ChatViewMessage;
  /** Below the newest of several messages in a row "Sent" holds for all. */
  endsGroup: boolean;
  onResendMessage: (message: ChatViewMessage) => void;
}

/** How far one of the learner's own messages has come. One that failed is sent again by a press. */
export function TextStatus({ message, endsGroup, onResendMessage }: TextStatusProps) {
  const { sent, pending, error } = message;
  if (sent && endsGroup) return <Status icon="icCheckSmall" tx="chat.sent" />;
  if (pending) return <Status icon="iconTime" tx="chat.pending" />;
  if (!error) return null;
  return (
    <Touch role="button" onPress={() => onResendMessage(message)} style={styles.resend}>
      <Status icon="icWarning" tx="chat.sentError" color={COLOR.red[700]} />
    </Touch>
  );
}

interface StatusProps {
  icon: 'icCheckSmall' | 'iconTime' | 'icWarning';
  tx: 'chat.sent' | 'chat.pending' | 'chat.sentError';
  color?: string;
}

const Status = ({ icon, tx, color = COLOR.gray[700] }: StatusProps) => (
  <View style={styles.status}>
    <Icon icon={icon} size={14} color={color} />
    <I18Text tx={tx} size="xs" color={color} />
  </View>
);

const styles = StyleSheet.create({
  resend: { borderRadius: 8 },
  status: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4, paddingTop: 2, paddingEnd: 4 },
});
