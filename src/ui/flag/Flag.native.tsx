import { Image } from 'react-native';

import { flagOf } from './flagOf';
import type { FlagProps } from './types';

export function Flag({ country, size = 20, style }: FlagProps) {
  const source = flagOf(country);
  return source && <Image source={source} style={[{ width: size, height: size, borderRadius: size / 2 }, style]} />;
}
