import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text, type I18TextProps } from './I18Text';
import { LETTER_COLORS } from './letterColors';

/** So many that no eye sees where one ends. */
const BANDS = 24;

/** Each reaches under the next one: what lies behind must not show between them. */
const SEAM = 1;

const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

/** The colours on the way from the first to the last. */
const colors = Array.from({ length: BANDS }, (_, band) => {
  const [top, bottom] = LETTER_COLORS.map(channels);
  const between = (from: number, to = from) => Math.round(from + ((to - from) * band) / (BANDS - 1));
  return `rgb(${top?.map((from, index) => between(from, bottom?.[index])).join()})`;
});

/**
 * Large letters that glow from orange to yellow, with a light edge. A phone fills letters with one colour, so they are
 * put together from bands.
 */
export function GradientText({ style, ...text }: I18TextProps) {
  const [height, setHeight] = useState(0);
  const band = height / BANDS;
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <I18Text {...text} style={[style, styles.edge]} />
      {colors.map((color, index) => (
        <View key={color} aria-hidden style={[styles.band, { top: index * band, height: band + SEAM }]}>
          <I18Text {...text} color={color} style={[style, { position: 'absolute', top: -index * band }]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { color: 'white', transform: [{ translateX: -1 }, { translateY: -1 }] },
  band: { position: 'absolute', start: 0, end: 0, overflow: 'hidden' },
});
