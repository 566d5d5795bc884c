import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { COLOR, paint } from '../theme';
import { I18Text, type I18TextProps } from './I18Text';

interface ChipProps extends Pick<I18TextProps, 'tx' | 'text'> {
  fill?: string;
  ink?: string;
  style?: StyleProp<ViewStyle>;
}

/** A word or two about what it stands beside: a level, a price, how something stands. */
export function Chip({ fill = COLOR.primary[100], ink, style, ...words }: ChipProps) {
  const { backgroundColor, color } = paint(fill, ink);
  return (
    <View style={[styles.chip, { backgroundColor }, style]}>
      <I18Text {...words} size="xs" weight="medium" color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', borderRadius: 14, paddingHorizontal: 10, paddingVertical: 3 },
});
