import { StyleSheet } from 'react-native';

import { COLOR, INK } from '../theme';
import { ActivityButton, type ActivityButtonProps } from './ActivityButton';

/** Fills; the ink follows from them. */
const LOOKS = {
  /** The step that the learner came for: one on a page. */
  primary: COLOR.primary[500],
  blue: COLOR.blue,
  /** The same step once more. */
  yellow: COLOR.yellow,
  white: COLOR.white,
  /** For the lesser of two ways, and for the way out. */
  quiet: COLOR.primary[100],
  /** The same on a dark ground. */
  outline: COLOR.transparent,
  danger: COLOR.red[600],
  /** Leads to the question that comes before it. */
  warning: COLOR.transparent,
} as const;

/** The colour of words and frame, for looks without a fill. */
const LINES: Partial<Record<keyof typeof LOOKS, string>> = { outline: COLOR.white, warning: INK.red };

export interface MainButtonProps extends Pick<
  ActivityButtonProps,
  'tx' | 'label' | 'icon' | 'tintsIcon' | 'onPress' | 'disabled' | 'isLoading' | 'testID' | 'style' | 'children'
> {
  look?: keyof typeof LOOKS;
}

/** The wide button with which a page or a dialog leads on. It takes no press while it works. */
export const MainButton = ({
  look = 'primary',
  disabled = false,
  isLoading = false,
  style,
  ...button
}: MainButtonProps) => (
  <ActivityButton
    {...button}
    backgroundColor={disabled && !isLoading ? COLOR.gray[300] : LOOKS[look]}
    color={LINES[look]}
    weight="medium"
    gap={10}
    disabled={disabled || isLoading}
    isLoading={isLoading}
    style={[styles.button, LINES[look] && { borderWidth: 1, borderColor: LINES[look] }, style]}
  />
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    minHeight: 50,
    minWidth: 140,
    borderRadius: 25,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
});
