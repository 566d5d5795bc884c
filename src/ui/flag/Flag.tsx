import { type StyleProp, View, type ViewStyle } from 'react-native';

import { flagOf } from './flagOf';
import type { FlagProps } from './types';

/** In a browser the background of one element: the first screen can do without image views. */
export function Flag({ country, size = 20, style }: FlagProps) {
  const uri = flagOf(country)?.uri;
  if (!uri) return null;
  const picture = { backgroundImage: `url(${uri})`, backgroundSize: 'cover', backgroundRepeat: 'no-repeat' };
  const disc = { width: size, height: size, borderRadius: size / 2 };
  return <View style={[disc, picture, style] as StyleProp<ViewStyle>} />;
}
