import type { TextStyle } from 'react-native';

import { I18Text, type I18TextProps } from './I18Text';
import { LETTER_COLORS } from './letterColors';

/** Large letters that glow from orange to yellow, with a light edge. */
export const GradientText = ({ style, ...text }: I18TextProps) => <I18Text {...text} style={[style, glow]} />;

const glow = {
  backgroundImage: `linear-gradient(${LETTER_COLORS.join()})`,
  backgroundClip: 'text',
  color: 'transparent',
  filter: 'drop-shadow(-2px -2px 1px white)',
} as TextStyle;
