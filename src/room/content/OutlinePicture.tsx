import { StyleSheet } from 'react-native';

import { toImageURI } from '@/core/toImageURI';
import { Image } from '@/ui';
import { useNaturalSize } from '@/ui/images/AutoImage';

/** A question's picture, as wide as there is room and in its own proportions. */
export function OutlinePicture({ address, maxHeight }: { address: string; maxHeight?: number }) {
  const uri = toImageURI(address, 512);
  const { width, height } = useNaturalSize(uri);
  const aspectRatio = width ? width / Math.max(1, height) : 16 / 9;
  const maxWidth = maxHeight === undefined ? undefined : maxHeight * aspectRatio;
  return <Image source={uri} style={[styles.picture, { aspectRatio, maxWidth }]} />;
}

const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 12 },
});
