import type { ImageStyle, StyleProp } from 'react-native';

/** A country's round flag; nothing where the country is unknown. */
export interface FlagProps {
  /** Two letters, as "VN". */
  country: string;
  size?: number;
  style?: StyleProp<ImageStyle>;
}
