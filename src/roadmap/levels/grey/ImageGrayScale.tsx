import { useId } from 'react';
import { type ImageStyle, View } from 'react-native';

import { Image } from '@/ui';

import { GREY, type ImageGrayScaleProps, INSET } from './types';

export function ImageGrayScale({ url, style }: ImageGrayScaleProps) {
  const id = useId();
  return (
    <View style={[style, INSET]}>
      <svg width={0} height={0} style={{ position: 'absolute' }} aria-hidden>
        <filter id={id} colorInterpolationFilters="sRGB">
          <feColorMatrix values={GREY.join(' ')} />
        </filter>
      </svg>
      <Image source={url} contentFit="contain" style={{ flex: 1, filter: `url(#${id})` } as ImageStyle} />
    </View>
  );
}
