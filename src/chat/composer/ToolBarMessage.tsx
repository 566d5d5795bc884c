import { StyleSheet, View } from 'react-native';

import { MainButton, TextField } from '@/ui';

import type { ChatViewMessage } from '../talk/ChatViewMessage';

/** What the learner has put together; the chat makes a message of it. */
export type Draft = Pick<ChatViewMessage, 'text' | 'payload'>;

interface ToolBarMessageProps {
  text: string;
  onChangeText: (text: string) => void;
  onSend: (draft: Draft) => void;
}

/** Under construction: where the learner writes. */
export function ToolBarMessage({ text, onChangeText, onSend }: ToolBarMessageProps) {
  const send = () => {
    if (text.trim() === '') return;
    onSend({ text });
    onChangeText('');
  };
  return (
    <View style={styles.bar}>
      <TextField placeholderTx="common.actionSend" value={text} onChangeText={onChangeText} />
      <MainButton tx="common.actionSend" onPress={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, padding: 12 },
});
