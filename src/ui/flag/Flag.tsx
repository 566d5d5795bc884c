import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { flagOf } from './flagOf';

interface FlagProps {
  /** Two letters, as "VN". */
  country: string;
  size?: number;
  style?: StyleProp<ImageStyle>;
}

/** A country's round flag; nothing where the country is unknown. */
export function Flag({ country, size = 20, style }: FlagProps) {
  const source = flagOf(country);
  return source && <Image source={source} style={[{ width: size, height: size, borderRadius: size / 2 }, style]} />;
}
