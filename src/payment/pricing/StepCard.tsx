import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

interface StepCardProps {
  /** From 1. */
  index: number;
  title: string;
  children: ReactNode;
}

const SIZE = 32;
const { backgroundColor, color } = paint(COLOR.gray[200]);

/** One question of the page, with its number. */
export const StepCard = ({ index, title, children }: StepCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.disc}>
        <I18Text text={`${index}`} weight="medium" color={color} />
      </View>
      <I18Text text={title} role="heading" aria-level={2} size={18} weight="medium" style={styles.title} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16, borderRadius: 16, padding: 16, backgroundColor: COLOR.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor,
  },
  title: { flex: 1 },
});
