import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { ShimmerLinearGradient } from './ShimmerLinearGradient';

export interface ShimmerPlaceholderProps {
  loading?: boolean;
  borderRadius?: number;
  width?: DimensionValue;
  /** The box around the shimmer. */
  style?: StyleProp<ViewStyle>;
  /** Laid over the default bar. */
  shimmerStyle?: StyleProp<ViewStyle>;
  /** So many milliseconds its light follows that of its neighbours. */
  delay?: number;
  children?: ReactNode;
}

/** Stands for content that is on the way. */
export function ShimmerPlaceholder({
  loading,
  borderRadius,
  width,
  style,
  shimmerStyle,
  delay,
  children,
}: ShimmerPlaceholderProps) {
  if (!loading) return children;
  const bar = { height: 16, borderRadius: borderRadius || 20, margin: 4, width };
  return (
    <View style={style}>
      <ShimmerLinearGradient style={[bar, shimmerStyle]} delay={delay} />
    </View>
  );
}
