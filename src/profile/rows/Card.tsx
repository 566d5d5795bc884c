import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

/** What belongs together on a page of the profile. */
export const Card = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    ...column,
    borderRadius: 16,
    paddingHorizontal: SPACE.card,
    backgroundColor: COLOR.white,
  },
});
