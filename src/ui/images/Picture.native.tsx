import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { FITS, type PictureProps } from './types';

/** A remote picture that fills its box. What stands at an address never changes, so a kept copy is as good. */
export function Picture({ source, fit, label, onLoad, onError }: PictureProps) {
  return (
    <Image
      source={source}
      cachePolicy="memory-disk"
      contentFit={FITS[fit]}
      accessible={label !== undefined}
      accessibilityLabel={label}
      onLoad={onLoad}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}
