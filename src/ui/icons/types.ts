import type { ColorValue, ImageResizeMode, ImageStyle, StyleProp } from 'react-native';

import type { iconSizes } from './sizes';

export type IconName = keyof typeof iconSizes;

export type IconPictureProps = {
  icon: IconName;
  color?: ColorValue;
  size?: number;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ImageStyle>;
};
