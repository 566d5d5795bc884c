import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { INK } from '@/ui/theme';

interface SummaryRowProps {
  label: string;
  /** Stands below the label. */
  under?: ReactNode;
  /** The value takes a line of its own. */
  isStacked?: boolean;
  children: ReactNode;
}

/** With the gap behind it: all values begin below each other. */
export const LABEL_WIDTH = 112;

export function SummaryRow({ label, under, isStacked, children }: SummaryRowProps) {
  const stacked = (useIsZoomed() || isStacked) && styles.stacked;
  return (
    <View style={styles.row}>
      <View style={[styles.label, stacked]}>
        <I18Text text={label} color={INK.gray} />
        {under}
      </View>
      <View style={[styles.value, stacked]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 6 },
  label: { width: LABEL_WIDTH, gap: 4, paddingEnd: 12 },
  value: { flex: 1 },
  stacked: { flexBasis: '100%' },
});
