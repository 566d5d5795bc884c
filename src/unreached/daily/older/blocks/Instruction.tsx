import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { load, save, StorageKey } from '@/platform/storage';
import { I18Text, Icon, PillButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

const LINES = ['daily.dailyInstruction1', 'daily.dailyInstruction2'] as const;

/** What these topics are about, until the learner has understood. */
export function Instruction() {
  const [isKnown, setKnown] = useState(() => load<boolean>(StorageKey.HAS_SHOWN_DAILY_INSTRUCTION));
  if (isKnown) return null;
  const close = () => {
    setKnown(true);
    save(StorageKey.HAS_SHOWN_DAILY_INSTRUCTION, true);
  };
  return (
    <View style={styles.box}>
      {LINES.map((tx) => (
        <View key={tx} style={styles.line}>
          <Icon icon="check" size={16} />
          <I18Text tx={tx} style={styles.text} />
        </View>
      ))}
      <PillButton tx="daily.iUnderstand" look="blue" onPress={close} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 12,
    marginTop: 4,
    marginHorizontal: SPACE.page,
    borderRadius: 16,
    padding: SPACE.card,
    backgroundColor: COLOR.bluer[100],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  button: { alignSelf: 'center' },
});
