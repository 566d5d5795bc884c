import { View } from 'react-native';

import { ShimmerPlaceholder } from '@/ui';

import { methodRow } from './MethodRow';

const NAMES = [140, 90, 180, 110];
const MARK = { width: 24, height: 24, borderRadius: 12, margin: 0 };
const SIGN = { width: 32, height: 32, borderRadius: 8, margin: 0 };

/** The ways to pay are on their way. */
export const LoadingMethods = () => (
  <View style={{ paddingVertical: 8 }}>
    {NAMES.map((width) => (
      <View key={width} style={methodRow}>
        <ShimmerPlaceholder loading shimmerStyle={MARK} />
        <ShimmerPlaceholder loading shimmerStyle={SIGN} />
        <ShimmerPlaceholder loading width={width} shimmerStyle={{ marginHorizontal: 0 }} />
      </View>
    ))}
  </View>
);
