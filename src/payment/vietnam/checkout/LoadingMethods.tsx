import { Fragment } from 'react';
import { View } from 'react-native';

import { Divider, ShimmerPlaceholder } from '@/ui';

import { methodRow } from './MethodRow';

/** As many as there mostly are: what stands below them stays where it is. */
const NAMES = [140, 60, 120, 150, 130];
const MARK = { width: 24, height: 24, borderRadius: 12, margin: 0 };
const SIGN = { width: 32, height: 32, borderRadius: 8, margin: 0 };

/** The ways to pay are on their way. */
export const LoadingMethods = () => (
  <View style={{ paddingVertical: 8 }}>
    {NAMES.map((width, place) => (
      <Fragment key={width}>
        {place > 0 && <Divider />}
        <View style={methodRow}>
          <ShimmerPlaceholder loading shimmerStyle={MARK} />
          <ShimmerPlaceholder loading shimmerStyle={SIGN} />
          <ShimmerPlaceholder loading width={width} shimmerStyle={{ marginHorizontal: 0 }} />
        </View>
      </Fragment>
    ))}
  </View>
);
