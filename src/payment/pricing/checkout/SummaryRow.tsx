import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { INK } from '@/ui/theme';

interface SummaryRowProps {
  label: string;
  /** Stands below the label. */
  under?: ReactNode;
  children: ReactNode;
}

/** With the gap behind it: all values begin below each other. */
export const LABEL_WIDTH = 112;

export const SummaryRow = ({ label, under, children }: SummaryRowProps) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <I18Text text={label} color={INK.gray} />
      {under}
    </View>
    <View style={styles.value}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: LABEL_WIDTH, gap: 4, paddingEnd: 12 },
  value: { flex: 1 },
});
