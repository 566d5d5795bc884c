import type { ReactNode, Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { COLOR } from '@/ui/theme';

import { StepTitle } from '../../sale/StepTitle';

interface StepCardProps {
  /** From 1. */
  index: number;
  title: string;
  ref?: Ref<HostInstance>;
  children: ReactNode;
}

/** One question of the page. */
export const StepCard = ({ index, title, ref, children }: StepCardProps) => (
  <View ref={ref} style={styles.card}>
    <StepTitle step={index} text={title} weight="medium" fill={COLOR.gray[200]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16, borderRadius: 16, padding: 16, backgroundColor: COLOR.white },
});
