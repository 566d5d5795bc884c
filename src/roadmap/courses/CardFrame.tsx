import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { COLOR } from '@/ui/theme';

interface CardFrameProps {
  picture: ReactNode;
  button: ReactNode;
  /** Between the two. */
  children: ReactNode;
}

/** The shape of a course, also while it is on its way. */
export const CardFrame = ({ picture, button, children }: CardFrameProps) => (
  <View style={styles.card}>
    <View style={styles.picture}>{picture}</View>
    <View style={styles.texts}>{children}</View>
    <View style={styles.button}>{button}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    // In a very narrow window the button gets a line of its own.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  picture: { width: 64, height: 64, borderRadius: 12, overflow: 'hidden' },
  /** Two lines of a title and one below it are no higher than the picture. */
  texts: { flex: 1, minWidth: 72, gap: 4 },
  button: { marginStart: 'auto' },
});
