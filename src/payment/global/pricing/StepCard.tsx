/*
 * Frames one step of the pricing page: a white card with a numbered heading and the content below
 * it. Without a title a placeholder takes the place of the heading, which is how the page skeleton
 * uses it.
 */
import type { ReactNode, Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { StepTitle } from '../../sale/StepTitle';

interface StepCardProps {
  /** From 1. */
  index?: number;
  /** Without one the step is on its way. */
  title?: string;
  /**
   * Belongs to the outer view, so a measurement covers the heading too and scrolling to it doesn't
   * cut that off.
   */
  ref?: Ref<HostInstance>;
  children: ReactNode;
}

/** One question of the page. */
export const StepCard = ({ index = 1, title, ref, children }: StepCardProps) => (
  <View ref={ref} style={styles.card}>
    {title ? (
      <StepTitle step={index} text={title} weight="medium" fill={COLOR.gray[200]} />
    ) : (
      <ShimmerPlaceholder loading shimmerStyle={styles.title} />
    )}
    {children}
  </View>
);

/**
 * `title` styles only the placeholder; the real heading gets its look from `StepTitle`.
 */
const styles = StyleSheet.create({
  card: { gap: SPACE.blocks, borderRadius: 16, padding: SPACE.card, backgroundColor: COLOR.white },
  title: { width: 200, height: 32, margin: 0 },
});
