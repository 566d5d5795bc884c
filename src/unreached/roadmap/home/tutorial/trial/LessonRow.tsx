/*
 * Lays out an icon with a small grey label beside it, and puts whatever the caller passes as
 * children below that label.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon, type IconName } from '@/ui';
import type { I18TextProps } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

/**
 * The label is a translation key in tx or ready words in text; the rest props carry either one on
 * to I18Text.
 */
interface LessonRowProps extends Pick<I18TextProps, 'tx' | 'text'> {
  icon: IconName;
  children: ReactNode;
}

/** One thing about the lesson, below its label. */
export const LessonRow = ({ icon, children, ...label }: LessonRowProps) => (
  <View style={styles.row}>
    <Icon icon={icon} size={36} />
    <View style={styles.texts}>
      <I18Text {...label} size="xs" color={COLOR.gray[700]} />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
