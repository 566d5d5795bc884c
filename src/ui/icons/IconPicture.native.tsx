import { Image } from 'react-native';

import { iconRegistry } from './registry';
import { turned } from './turned';
import type { IconPictureProps } from './types';

export function IconPicture({ icon, color, size, resizeMode = 'contain', style }: IconPictureProps) {
  const box = size === undefined ? undefined : { width: size, height: size };
  const tint = color === undefined ? undefined : { tintColor: color };
  return <Image source={iconRegistry[icon]} resizeMode={resizeMode} style={[tint, box, turned(icon), style]} />;
}
