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

/** All values begin below each other. */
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
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { width: 100, gap: 4 },
  value: { flex: 1 },
});
