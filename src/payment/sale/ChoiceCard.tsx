import { StyleSheet, type ViewStyle } from 'react-native';

import { Touch } from '@/ui';
import { COLOR } from '@/ui/theme';
import type { TouchProps } from '@/ui/touch/types';

interface ChoiceCardProps extends Pick<TouchProps, 'aria-label' | 'onPress' | 'style' | 'children'> {
  isChosen: boolean;
  /** Of the frame around the chosen one. */
  color?: 'orange' | 'blue';
}

/** One of several, with a strong frame around the chosen one. */
export const ChoiceCard = ({ isChosen, color = 'orange', style, ...touch }: ChoiceCardProps) => (
  <Touch {...touch} role="radio" aria-checked={isChosen} style={[styles.card, style, isChosen && styles[color]]} />
);

/** Two points wide. The outer one is a shadow: it takes no room, so nothing moves. */
const frame = (borderColor: string): ViewStyle => ({ borderColor, boxShadow: `0 0 0 1px ${borderColor}` });

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: COLOR.gray[300], borderRadius: 14, backgroundColor: COLOR.white },
  orange: frame(COLOR.primary[500]),
  blue: frame(COLOR.blue),
});
