import { StyleSheet } from 'react-native';

import { COLOR, INK } from '../theme';
import { ActivityButton, type ActivityButtonProps } from './ActivityButton';

interface Look {
  fill: string;
  ink?: string;
  border?: string;
}

const LOOKS = {
  filled: { fill: COLOR.primary[500] },
  outline: { fill: COLOR.transparent, ink: INK.orange, border: COLOR.primary[500] },
  tinted: { fill: COLOR.primary[100] },
  quiet: { fill: COLOR.gray[200] },
  blue: { fill: COLOR.transparent, ink: INK.blue, border: COLOR.blue },
  filledBlue: { fill: COLOR.blue },
  /** Only the words. */
  plain: { fill: COLOR.transparent, ink: INK.orange },
} as const satisfies Record<string, Look>;

export interface PillButtonProps extends Pick<
  ActivityButtonProps,
  'tx' | 'label' | 'subject' | 'icon' | 'tintsIcon' | 'onPress' | 'disabled' | 'isLoading' | 'testID' | 'style'
> {
  look?: keyof typeof LOOKS;
}

/** A small step on a card, in a row or beside others. It takes no press while it works. */
export function PillButton({
  look = 'outline',
  disabled = false,
  isLoading = false,
  style,
  ...button
}: PillButtonProps) {
  const { fill, ink, border = COLOR.transparent }: Look = LOOKS[look];
  const isOff = disabled && !isLoading;
  return (
    <ActivityButton
      {...button}
      autoSizing
      backgroundColor={isOff ? COLOR.gray[200] : fill}
      color={isOff ? COLOR.gray[700] : ink}
      size="xs"
      weight="medium"
      iconSize={16}
      gap={6}
      disabled={disabled || isLoading}
      isLoading={isLoading}
      style={[styles.pill, { borderColor: isOff ? COLOR.transparent : border }, style]}
    />
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 36,
    /** A word of two letters is no circle. */
    minWidth: 64,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 18,
  },
});
