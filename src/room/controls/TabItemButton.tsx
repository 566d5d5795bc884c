import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { I18Text, Icon, type IconName, Touch } from '@/ui';
import { prefersStillness } from '@/ui/motion/prefersStillness';
import { TransitionView } from '@/ui/motion/TransitionView';
import { COLOR, paint } from '@/ui/theme';

interface TabItemButtonProps {
  icon: IconName;
  text: string;
  /** Where the text alone doesn't tell all. */
  accessibilityLabel?: string;
  isSelected: boolean;
  onPress: () => void;
  /** Lies on the tile, a badge for instance. */
  children?: ReactNode;
}

/** Opens and closes one page of the lesson's panel. */
export function TabItemButton({ icon, text, accessibilityLabel, isSelected, onPress, children }: TabItemButtonProps) {
  const { backgroundColor, color } = paint(isSelected ? COLOR.primary[500] : COLOR.white);
  const motion = { transitionProperty: 'all', transitionDuration: prefersStillness() ? '0ms' : '200ms' } as ViewStyle;
  return (
    <Touch role="button" aria-label={accessibilityLabel} aria-expanded={isSelected} onPress={onPress} style={styles.button}>
      <TransitionView style={[styles.tile, motion, { backgroundColor }]}>
        <Icon icon={icon} size={24} color={color} />
        <I18Text text={text} size="xxs" weight="medium" color={color} numberOfLines={1} />
      </TransitionView>
      {children}
    </Touch>
  );
}

const RADIUS = 12;

const styles = StyleSheet.create({
  button: { borderRadius: RADIUS },
  tile: {
    minWidth: 56,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 4,
    borderRadius: RADIUS,
  },
});
