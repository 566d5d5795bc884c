import { useState } from 'react';
import { type ImageStyle, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { IconName } from '../icons';
import { IconPicture } from '../icons/IconPicture';
import { isTablet } from '../layout/deviceLayout';
import { Motion } from '../motion';
import { COLOR } from '../theme';

type Place = ImageStyle & { icon: IconName };

const cloud = (icon: 'cloudSM' | 'cloudMD', width: number, height: number, place: ImageStyle): Place => ({
  icon,
  width,
  height,
  ...place,
});

/** `r` sets the clouds somewhere else on each visit. */
const clouds = (w: number, h: number, r: number): Place[] => [
  cloud('cloudSM', 90, 50, { top: 0, left: r - 10 }),
  cloud('cloudMD', 120, 60, { top: 0.2 * h + r, right: 24 }),
  cloud('cloudMD', 56, 28, { top: 0.4 * h, left: w / 2 - 10, opacity: 0.4 }),
  cloud('cloudSM', 90, 50, { top: 0.6 * h + r, left: -20 }),
  cloud('cloudMD', 56, 28, { top: 0.66 * h - r, right: 20 }),
  cloud('cloudMD', 120, 60, { top: 0.86 * h - r, right: 20 }),
];

/** From back to front. */
const ground = (w: number): Place[] => [
  { icon: 'tree2', bottom: 0, height: 100, right: (isTablet ? 0.05 : -0.22) * w },
  { icon: 'mountain', bottom: 0, height: 100, right: (isTablet ? 0.3 : 0.2) * w },
  { icon: 'water', bottom: 0, height: 40, width: '100%', left: 0, resizeMode: 'repeat' },
  { icon: 'tree', bottom: 0, width: 100, left: -5 },
];

const draw = ({ icon, resizeMode, ...place }: Place, index: number) => (
  <IconPicture key={index} icon={icon} resizeMode={resizeMode} style={[styles.picture, place]} />
);

/** A light sky with clouds over trees, a mountain and water. It lies behind a screen's content. */
export function ScreenBGView({
  enabledEnteringAnimationTreeRiver = false,
}: {
  enabledEnteringAnimationTreeRiver?: boolean;
}) {
  const { width, height } = useWindowDimensions();
  const [r] = useState(() => Math.random() * 100);
  const scenery = ground(width).map(draw);
  return (
    <View style={styles.sky} aria-hidden>
      {clouds(width, height, r).map(draw)}
      {enabledEnteringAnimationTreeRiver ? (
        <Motion isShown from="bottom" delay={500} duration={800} style={styles.ground}>
          {scenery}
        </Motion>
      ) : (
        <View style={styles.ground}>{scenery}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: COLOR.background[50], pointerEvents: 'none' },
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 116 },
  picture: { position: 'absolute' },
});
