import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { ChatViewMessage } from '../talk/ChatViewMessage';

export interface BubbleMessageProps {
  currentMessage: ChatViewMessage;
  /** The older neighbour, drawn above it. */
  previousMessage?: ChatViewMessage;
  /** The newer neighbour, drawn below it. */
  nextMessage?: ChatViewMessage;
  /** The learner's own messages stand at the right. */
  position: 'left' | 'right';
  conversationId: string;
  /** Others' texts can be translated and kept. */
  isAction: boolean;
  onResendMessage: (message: ChatViewMessage) => void;
  /** Brings the message to the middle of the view. */
  onScrollToItem: (message: ChatViewMessage) => void;
  /** A web address in a text. */
  onOpenPage: (url: string) => void;
}

/** Under construction: one message. */
export const BubbleMessage = ({ currentMessage, position }: BubbleMessageProps) => (
  <View style={[styles.bubble, position === 'right' && styles.own]}>
    <I18Text text={currentMessage.text} />
  </View>
);

const styles = StyleSheet.create({
  bubble: { alignSelf: 'flex-start', margin: 8, padding: 12, borderRadius: 16, backgroundColor: COLOR.gray[100] },
  own: { alignSelf: 'flex-end', backgroundColor: COLOR.primary[100] },
});
