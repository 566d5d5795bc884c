import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Icon, type IconProps } from '../icons/Icon';
import { InputFrame } from './InputFrame';

interface WritingCardProps {
  /** Inputs, one below the other. */
  children: ReactNode;
  /** In the lower corner: takes away what stands here. */
  bin?: Omit<IconProps, 'icon'>;
  style?: StyleProp<ViewStyle>;
}

/** Room for more than a line: a card to write on. */
export const WritingCard = ({ children, bin, style }: WritingCardProps) => (
  <InputFrame style={[styles.card, style]}>
    {children}
    {bin && <Icon icon="delete" size={24} {...bin} containerStyle={styles.bin} />}
  </InputFrame>
);

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: 16 },
  bin: { alignSelf: 'flex-end', width: 44, height: 44, margin: 6, alignItems: 'center', justifyContent: 'center' },
});
