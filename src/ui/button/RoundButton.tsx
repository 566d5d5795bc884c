import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '../icons';

export interface RoundButtonProps extends ComponentProps<typeof Icon> {
  accessibilityLabel: string;
  diameter?: number;
  backgroundColor?: string;
}

/** An icon on a disc. */
export const RoundButton = ({ diameter = 48, backgroundColor, containerStyle, ...icon }: RoundButtonProps) => (
  <Icon
    size={24}
    {...icon}
    containerStyle={[
      styles.disc,
      { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor },
      containerStyle,
    ]}
  />
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
});
