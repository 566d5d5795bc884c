import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Image } from '@/ui';

interface PanoramaProps {
  source: string;
  height: number;
}

/** The service's pictures are so much wider than high. */
const RATIO = 16 / 9;
/** So much of a picture, on either side, shows nothing of what it is about. */
const MARGIN = 0.3;

/**
 * A picture as wide as the window. A wide one would cut it to a strip: there it stands whole, and its margins go on to
 * both sides, mirrored and stretched, so that no edge shows.
 */
export function Panorama({ source, height }: PanoramaProps) {
  const { width: room } = useWindowDimensions();
  const width = RATIO * height;
  const side = (room - width) / 2;
  if (side < width * 0.2) return <Image source={source} style={StyleSheet.absoluteFill} />;
  const stretch = Math.max(1, side / (width * MARGIN));
  /** It is stretched from its middle; then its edge meets that of the whole one. */
  const offset = ((stretch - 1) * width) / 2;
  const look = { position: 'absolute', width, height, transform: [{ scaleX: -stretch }] } as const;
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Image source={source} style={{ ...look, end: offset }} />
      </View>
      <Image source={source} style={{ width, height }} />
      <View style={styles.side}>
        <Image source={source} style={{ ...look, start: offset }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  side: { flex: 1, overflow: 'hidden' },
});
