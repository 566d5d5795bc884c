import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

interface ChoiceCardProps {
  isChosen: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One of several, with a strong frame around the chosen one. */
export const ChoiceCard = ({ isChosen, onPress, style, children }: ChoiceCardProps) => (
  <Touch role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.card, style, isChosen && styles.chosen]}>
    {children}
  </Touch>
);

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: COLOR.gray[300], borderRadius: 14, backgroundColor: COLOR.white },
  /** Two points, of which the second one moves nothing. */
  chosen: { borderColor: COLOR.primary[500], boxShadow: `0 0 0 1px ${COLOR.primary[500]}` },
});
