import { StyleSheet } from 'react-native';

import { I18Text, Icon, Touch } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

import type { ActionButton } from './actionButtons';

interface ActionPopoverButtonProps extends Pick<ActionButton, 'tx' | 'icon' | 'isPrimary'> {
  onPress: () => void;
}

/** A bar with its words in the middle, whether it has an icon or not. */
export function ActionPopoverButton({ tx, icon, isPrimary, onPress }: ActionPopoverButtonProps) {
  const { backgroundColor, color } = paint(isPrimary ? COLOR.primary[500] : COLOR.gray[150]);
  return (
    <Touch role="button" onPress={onPress} style={[styles.bar, { backgroundColor }]}>
      {icon && <Icon icon={icon} size={24} color={color} containerStyle={styles.icon} />}
      <I18Text tx={tx} weight="medium" align="center" color={color} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 40,
    justifyContent: 'center',
    // The words keep clear of the icon, and in the middle.
    paddingHorizontal: 44,
    paddingVertical: 8,
    borderRadius: 20,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
  },
  icon: { position: 'absolute', start: 12 },
});
