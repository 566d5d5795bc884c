import { StyleSheet, View, type ImageResizeMode, type ImageStyle, type ViewStyle } from 'react-native';

import { network } from '@/platform/network';

import { iconRegistry } from './registry';
import { turned } from './turned';
import type { IconPictureProps } from './types';

const fit: Partial<Record<ImageResizeMode, string>> = { stretch: '100% 100%', center: 'auto', none: 'auto' };

/** Where the learner has chosen the colours, a mask would vanish: see `touch.css`. */
const mark = { dataSet: { mask: '' } };

// What a browser could not fetch for a style it leaves out for good, unless the style is set anew.
network.onReturn(() => {
  for (const { style } of document.querySelectorAll<HTMLElement>('[style*="url("]')) {
    for (const layer of ['backgroundImage', 'maskImage'] as const) {
      const picture = style[layer];
      style[layer] = '';
      style[layer] = picture;
    }
  }
});

/**
 * In a browser a picture is the background of one element. A tinted one is a mask over its colour: sharp at
 * every size, and much cheaper than the filter that an image view would use.
 */
export function IconPicture({ icon, color, size, resizeMode = 'contain', style }: IconPictureProps) {
  const { uri, width, height } = iconRegistry[icon] ?? { width: 0, height: 0 };
  const natural = size === undefined ? { width, height } : { width: size, height: size };
  const { tintColor = color, ...box }: ImageStyle = StyleSheet.flatten([natural, style]) ?? {};
  const layer = tintColor ? 'mask' : 'background';
  const picture = uri && {
    [`${layer}Image`]: `url(${uri})`,
    [`${layer}Size`]: fit[resizeMode] ?? resizeMode,
    [`${layer}Position`]: 'center',
    [`${layer}Repeat`]: resizeMode === 'repeat' ? 'repeat' : 'no-repeat',
    ...(tintColor ? { backgroundColor: tintColor } : undefined),
  };
  return <View {...(tintColor && mark)} style={[picture, turned(icon), box] as ViewStyle[]} />;
}
