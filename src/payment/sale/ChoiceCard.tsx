import { StyleSheet, type ViewStyle } from 'react-native';

import { Touch } from '@/ui';
import { COLOR } from '@/ui/theme';
import type { TouchProps } from '@/ui/touch/types';

interface ChoiceCardProps extends Pick<TouchProps, 'aria-label' | 'onPress' | 'style' | 'children'> {
  isChosen: boolean;
  /** Of the frame around the chosen one. */
  color?: string;
}

/** One of several, with a strong frame around the chosen one. */
export const ChoiceCard = ({ isChosen, color = COLOR.primary[500], style, ...touch }: ChoiceCardProps) => (
  <Touch {...touch} role="radio" aria-checked={isChosen} style={[styles.card, style, isChosen && frame(color)]} />
);

/** Two points, of which the second one moves nothing. */
const frame = (color: string): ViewStyle => ({ borderColor: color, boxShadow: `0 0 0 1px ${color}` });

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: COLOR.gray[300], borderRadius: 14, backgroundColor: COLOR.white },
});
