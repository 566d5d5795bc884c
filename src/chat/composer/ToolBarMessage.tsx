import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { RoundButton, useFocusKept } from '@/ui';

import { useTavoChatSendFile } from '../attachments/TavoChatSendFileProvider';
import { AttachButton } from './AttachButton';
import { type Draft, draftOf } from './draft';
import { keepKeyboard } from './keepKeyboard';
import { MessageField } from './MessageField';

interface ToolBarMessageProps {
  text: string;
  onChangeText: (text: string) => void;
  onSend: (draft: Draft) => void;
}

/** Where the learner writes. */
export function ToolBarMessage({ text, onChangeText, onSend }: ToolBarMessageProps) {
  const { t } = useTranslation();
  const { attachments } = useTavoChatSendFile();
  const draft = draftOf(text, attachments);
  useFocusKept();
  const send = () => {
    if (!draft) return;
    onSend(draft);
    onChangeText('');
  };
  return (
    <View style={styles.bar}>
      <AttachButton />
      {/* A group: after a press of "Send" by a key, the next one gets back to the field. */}
      <View role="group" style={styles.entry}>
        <MessageField value={text} onChangeText={onChangeText} onSend={send} />
        <View {...keepKeyboard}>
          <RoundButton
            icon={draft ? 'send' : 'sendDisable'}
            diameter={44}
            accessibilityLabel={t('common.actionSend')}
            disabled={!draft}
            aria-disabled={!draft}
            onPress={send}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 4, paddingHorizontal: 8, paddingVertical: 8 },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
});
