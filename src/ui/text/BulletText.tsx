import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../icons';
import { I18Text, type I18TextProps } from './I18Text';

interface BulletTextProps extends Pick<I18TextProps, 'size' | 'weight'> {
  text: string;
  lineHeight?: number;
  children?: ReactNode;
}

const BULLET = 12;

/** One point of a list. `children` stand below its text. */
export const BulletText = ({ text, size, weight, lineHeight = 22, children }: BulletTextProps) => (
  <View style={styles.point}>
    <Icon icon="bullet" size={BULLET} containerStyle={{ marginTop: (lineHeight - BULLET) / 2 }} />
    <View style={styles.texts}>
      <I18Text text={text} size={size} weight={weight} style={{ lineHeight }} />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1, gap: 4 },
});
