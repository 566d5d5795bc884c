import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** A part of the purchase. Two stand side by side where there is room for both. */
export const PartCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 340,
    maxWidth: 600,
    gap: SPACE.blocks,
    borderRadius: 16,
    padding: SPACE.card,
    backgroundColor: COLOR.white,
  },
});
