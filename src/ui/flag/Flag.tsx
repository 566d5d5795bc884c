import { type StyleProp, View, type ViewStyle } from 'react-native';

import { flagOf } from './flagOf';
import type { FlagProps } from './types';

/** In a browser the background of one element: the first screen can do without image views. */
export function Flag({ country, size = 20, style }: FlagProps) {
  const uri = flagOf(country)?.uri;
  const look = { width: size, height: size, borderRadius: size / 2, backgroundImage: `url(${uri})` };
  return uri && <View style={[look, { backgroundSize: 'cover', backgroundRepeat: 'no-repeat' }, style] as StyleProp<ViewStyle>} />;
}
