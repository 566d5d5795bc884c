import { StyleSheet, View } from 'react-native';

import { I18Text, Touch } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import type { Draft } from './draft';
import { keepKeyboard } from './keepKeyboard';
import { useTavoSuggestMessage } from './TavoSuggestProvider';

/** Phrases that are sent with one tap. */
export function SuggestsMessage({ onSend }: { onSend: (draft: Draft) => void }) {
  const { isShow, setIsShow, data } = useTavoSuggestMessage();
  if (!isShow) return null;
  const send = (text: string) => {
    setIsShow(false);
    onSend({ text });
  };
  return (
    <View {...keepKeyboard} style={styles.phrases}>
      {data.map((text) => (
        <Touch key={text} role="button" onPress={() => send(text)} style={styles.phrase}>
          <I18Text text={text} size="xs" color={INK.orange} />
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  phrases: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 12, paddingTop: 8 },
  phrase: {
    maxWidth: '90%',
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: COLOR.border,
    borderRadius: 18,
    backgroundColor: COLOR.white,
  },
});
