import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { Icon } from '@/ui';

import type { ChatViewMessage } from '../talk/ChatViewMessage';
import { keepMessage } from './keepMessage';

interface BubbleMessageActionProps {
  message: ChatViewMessage;
  roomId: string;
  isTranslated: boolean;
  isTranslating: boolean;
  onTranslate: () => void;
}

/** Beside a teacher's text: its translation, and a bookmark that puts it among the learner's notes. */
export function BubbleMessageAction({
  message,
  roomId,
  isTranslated,
  isTranslating,
  onTranslate,
}: BubbleMessageActionProps) {
  const { t } = useTranslation();
  /** Until the service has answered; then the notes tell. */
  const [wish, setWish] = useState<boolean>();
  const isKept = wish ?? message.saved ?? false;
  const { run } = useTask(
    async () => {
      setWish(!isKept);
      await keepMessage(message, roomId, !isKept).finally(() => setWish(undefined));
    },
    // The notes tell of it themselves.
    () => undefined,
  );
  return (
    <View style={styles.actions}>
      <Icon
        icon={isTranslated ? 'translationActive' : 'translation'}
        role="switch"
        aria-checked={isTranslated}
        accessibilityLabel={t('room.tab.translate')}
        isLoading={isTranslating}
        onPress={onTranslate}
      />
      <Icon
        icon={isKept ? 'vocabTab' : 'bookmark2'}
        role="switch"
        aria-checked={isKept}
        accessibilityLabel={t('profile.save')}
        onPress={() => void run()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: 16, marginStart: 'auto', paddingStart: 16 },
});
