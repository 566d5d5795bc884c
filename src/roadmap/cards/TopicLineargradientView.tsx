import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

const { 1000: slate } = COLOR.gray;

/** The foot of a picture: it gets dark softly, and is dark enough for white letters where they begin. */
export const TopicLineargradientView = ({ children }: { children: ReactNode }) => (
  <View style={styles.foot}>{children}</View>
);

const styles = StyleSheet.create({
  foot: {
    padding: SPACE.card,
    paddingTop: 64,
    backgroundImage: `linear-gradient(${slate}00, ${slate}1A 16px, ${slate}66 40px, ${slate}A8 64px, ${slate}D9)`,
  },
});
