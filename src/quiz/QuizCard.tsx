import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { COLOR } from '@/ui/theme';

/** The white card in the middle of the page. */
export const QuizCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.card, style]}>{children}</View>
);

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 32, overflow: 'hidden', backgroundColor: COLOR.white },
});
