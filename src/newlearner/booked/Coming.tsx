import { StyleSheet } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

interface ComingProps {
  /** Without one it is as high as its proportions make it. */
  height?: number;
  aspectRatio?: number;
}

/** Stands for a part of a lesson's card that is on its way. */
export const Coming = ({ height, aspectRatio }: ComingProps) => (
  <ShimmerPlaceholder loading shimmerStyle={[styles.part, { height: height ?? 'auto', aspectRatio }]} />
);

const styles = StyleSheet.create({
  /** The card has a tint itself: the usual grey would hardly show. */
  part: { margin: 0, borderRadius: 12, filter: 'brightness(0.96)' },
});
