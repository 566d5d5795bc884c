import { StyleSheet } from 'react-native';

import { COLOR } from '../theme';
import { ActivityButton, type ActivityButtonProps } from './ActivityButton';

const LOOKS = {
  primary: { color: COLOR.white, backgroundColor: COLOR.primary[500] },
  blue: { color: COLOR.white, backgroundColor: COLOR.blue },
  white: { color: COLOR.gray[900], backgroundColor: COLOR.white },
  /** For the lesser of two ways. */
  quiet: { color: COLOR.primary[500], backgroundColor: COLOR.primary[100] },
  /** The same on a dark ground. */
  outline: { color: COLOR.white, backgroundColor: COLOR.transparent },
  danger: { color: COLOR.white, backgroundColor: COLOR.red[600] },
} as const;

const UNAVAILABLE = { color: COLOR.white, backgroundColor: COLOR.gray[400] };

export interface MainButtonProps extends Pick<
  ActivityButtonProps,
  'tx' | 'label' | 'icon' | 'onPress' | 'disabled' | 'isLoading' | 'testID' | 'style' | 'children'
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
    {...(disabled && !isLoading ? UNAVAILABLE : LOOKS[look])}
    weight="medium"
    gap={10}
    disabled={disabled || isLoading}
    isLoading={isLoading}
    style={[styles.button, look === 'outline' && styles.outline, style]}
  />
);

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', minHeight: 50, minWidth: 140, borderRadius: 25, paddingHorizontal: 12 },
  outline: { borderWidth: 1, borderColor: COLOR.white },
});
