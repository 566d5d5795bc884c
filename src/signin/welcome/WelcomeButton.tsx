import { StyleSheet } from 'react-native';

import { ActivityButton } from '@/ui';
import type { ActivityButtonProps } from '@/ui/button/ActivityButton';
import { COLOR } from '@/ui/theme';

/** The wide buttons of the welcome screens. */
export const WelcomeButton = ({ style, ...button }: ActivityButtonProps) => (
  <ActivityButton
    weight="medium"
    gap={10}
    color={COLOR.gray[900]}
    backgroundColor={COLOR.white}
    {...button}
    style={[styles.button, style]}
  />
);

const styles = StyleSheet.create({
  button: { height: 50, borderRadius: 25, alignSelf: 'stretch' },
});
