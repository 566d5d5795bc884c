import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

interface DialogCardProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const MAX_WIDTH = 500;

/** The white panel of a popup: along the lower edge on phones, a card on tablets. */
export function DialogCard({ style, children }: DialogCardProps) {
  const { screenWidth, insets } = useMaxDimensions();
  const size = { width: Math.min(screenWidth, MAX_WIDTH), paddingBottom: 24 + insets.bottom };
  return <View style={[styles.card, size, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, padding: 24, backgroundColor: COLOR.white },
});
