/*
 * Sets a label with a colon beside a value. A string is wrapped in `I18Text`, as React Native
 * draws text only within a text element; other values are placed as they are.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text } from '@/ui';

interface MInfoItemViewProps {
  label: TranslationKey;
  value: ReactNode;
}

/** One fact about a teacher. */
export const MInfoItemView = ({ label, value }: MInfoItemViewProps) => (
  <View style={styles.row}>
    <I18Text weight="medium" style={styles.label}>
      <I18Text tx={label} weight="medium" />:
    </I18Text>
    <View style={styles.value}>{typeof value === 'string' ? <I18Text text={value} /> : value}</View>
  </View>
);

/**
 * Label, gap and value need 120 + 8 + 100 = 228; in a narrower row the value wraps below its
 * label.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: 8 },
  label: { width: 120 },
  value: { flex: 1, minWidth: 100 },
});
