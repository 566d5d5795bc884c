import { StyleSheet } from 'react-native';

import { ActivityButton } from '@/ui';
import type { ActivityButtonProps } from '@/ui/button/ActivityButton';
import { COLOR } from '@/ui/theme';

/** The wide buttons at the foot of a popup. */
export const DialogButton = ({ style, ...button }: ActivityButtonProps) => (
  <ActivityButton
    weight="medium"
    color={COLOR.white}
    backgroundColor={COLOR.blue}
    {...button}
    style={[styles.button, style]}
  />
);

const styles = StyleSheet.create({
  button: { height: 52, borderRadius: 26, alignSelf: 'stretch' },
});
