import type { StyleProp, ViewStyle } from 'react-native';

import { I18Text, Touch } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

interface ChoiceProps {
  /** One of several, or as many of them as one likes. */
  role: 'tab' | 'checkbox';
  text: string;
  size?: 'xs';
  /** Where the text alone doesn't tell all. */
  label?: string;
  isChosen: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** A small answer among others: the chosen one is filled with colour. */
export function Choice({ role, text, size, label, isChosen, onPress, style }: ChoiceProps) {
  const { backgroundColor, color } = paint(isChosen ? COLOR.primary[500] : COLOR.gray[200]);
  const state = role === 'tab' ? { 'aria-selected': isChosen } : { 'aria-checked': isChosen };
  return (
    <Touch role={role} {...state} aria-label={label} onPress={onPress} style={[style, { backgroundColor }]}>
      <I18Text text={text} size={size} weight="medium" color={color} />
    </Touch>
  );
}
