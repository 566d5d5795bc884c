import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { I18Text, Icon, type IconName, Touch } from '@/ui';
import { gradually } from '@/ui/motion/gradually';
import { MovingView } from '@/ui/motion/MovingView';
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
  return (
    <Touch
      role="button"
      aria-label={accessibilityLabel}
      aria-expanded={isSelected}
      onPress={onPress}
      style={styles.touch}
    >
      <MovingView style={[styles.tile, gradually('all 200ms'), { backgroundColor }]}>
        <Icon icon={icon} size={24} color={color} />
        <I18Text text={text} size="xxs" weight="medium" color={color} numberOfLines={1} />
      </MovingView>
      {children}
    </Touch>
  );
}

const RADIUS = 12;

const styles = StyleSheet.create({
  /** A pointer tints what it is over in this shape. */
  touch: { borderRadius: RADIUS },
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
