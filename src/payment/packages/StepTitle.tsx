import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

const { backgroundColor, color } = paint(COLOR.primary[100]);

/** What is to be chosen next. */
export const StepTitle = ({ step, tx }: { step: number; tx: TranslationKey }) => (
  <View style={styles.row}>
    <View style={styles.disc}>
      <I18Text text={`${step}`} weight="bold" color={color} />
    </View>
    <I18Text tx={tx} role="heading" aria-level={2} size="md" weight="bold" style={styles.title} />
  </View>
);

const SIZE = 28;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 4 },
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor,
  },
  title: { flex: 1 },
});
