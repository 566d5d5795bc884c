import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { KeyboardScrollView } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

interface DialogCardProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const MAX_WIDTH = 500;

/** The white panel of a popup: along the lower edge on phones, a card on tablets. In a low window it scrolls. */
export function DialogCard({ style, children }: DialogCardProps) {
  const { screenWidth, insets } = useMaxDimensions();
  const size = { width: Math.min(screenWidth, MAX_WIDTH), paddingBottom: 24 + insets.bottom };
  return (
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.frame}
      contentContainerStyle={[styles.card, size, style]}
    >
      {children}
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 0, backgroundColor: COLOR.white },
  card: { alignItems: 'center', gap: SPACE.blocks, padding: SPACE.dialog },
});
