import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../icons';
import { I18Text, type I18TextProps } from './I18Text';

interface BulletTextProps extends Pick<I18TextProps, 'size' | 'weight'> {
  text: string;
  children?: ReactNode;
}

/** One point of a list. `children` stand below its text. */
export const BulletText = ({ text, size, weight, children }: BulletTextProps) => (
  <View style={styles.point}>
    <Icon icon="bullet" size={12} containerStyle={styles.bullet} />
    <View style={styles.texts}>
      <I18Text text={text} size={size} weight={weight} style={styles.text} />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: 8 },
  bullet: { marginTop: 5 },
  texts: { flex: 1, gap: 4 },
  text: { lineHeight: 22 },
});
