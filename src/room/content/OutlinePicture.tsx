import { StyleSheet } from 'react-native';

import { ImageSharedElement } from '@/ui';

import { usePicture } from './usePicture';

interface OutlinePictureProps {
  address: string;
  maxHeight?: number;
  /** Where height may be left over: how wide the picture is there. It grows into the rest. */
  width?: number;
}

/** So much higher it loses an eighth at either side, where little stands that one talks about. */
const GROWTH = 4 / 3;

/** A question's picture, as wide as there is room and in its own proportions, or nearly. */
export function OutlinePicture({ address, maxHeight, width }: OutlinePictureProps) {
  const { uri, aspectRatio } = usePicture(address);
  const maxWidth = maxHeight === undefined ? undefined : maxHeight * aspectRatio;
  const height = width === undefined ? undefined : width / aspectRatio;
  const size = height ? { flexGrow: 1, minHeight: height, maxHeight: height * GROWTH } : { aspectRatio, maxWidth };
  return <ImageSharedElement source={uri} style={[styles.picture, size]} />;
}

const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 12 },
});
