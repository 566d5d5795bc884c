import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

interface CardFrameProps {
  picture: ReactNode;
  button: ReactNode;
  /** The course that the learner studies is what most come for. */
  isLarge?: boolean;
  /** Between the two. */
  children: ReactNode;
}

/** The shape of a course, also while it is on its way. */
export const CardFrame = ({ picture, button, isLarge = false, children }: CardFrameProps) => (
  <View style={[styles.card, isLarge && styles.largeCard]}>
    <View style={[styles.picture, isLarge && styles.largePicture]}>{picture}</View>
    <View style={styles.rest}>
      <View style={[styles.texts, isLarge && styles.largeTexts]}>{children}</View>
      <View style={styles.button}>{button}</View>
    </View>
  </View>
);

const row = {
  flexDirection: 'row',
  // In a very narrow window the texts stand below the picture, and the button below the texts.
  flexWrap: 'wrap',
  alignItems: 'center',
  alignContent: 'center',
  gap: 12,
} as const;

const styles = StyleSheet.create({
  card: { ...row, flexGrow: 1, padding: 12, borderRadius: 16, backgroundColor: COLOR.white },
  largeCard: { columnGap: 16, padding: SPACE.card },
  picture: { width: 64, height: 64, borderRadius: 12, overflow: 'hidden' },
  largePicture: { width: 96, height: 96 },
  rest: { ...row, flexGrow: 1, flexShrink: 1, flexBasis: 72 },
  /** Two lines of a title and one below it are no higher than the picture. */
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 72, gap: 4 },
  /** On phones they have the line for themselves. */
  largeTexts: { flexBasis: 160, gap: 8 },
  button: { marginStart: 'auto' },
});
