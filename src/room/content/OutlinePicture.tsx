import { StyleSheet } from 'react-native';

import { ImageSharedElement } from '@/ui';

import { usePicture } from './usePicture';

interface OutlinePictureProps {
  address: string;
  maxHeight?: number;
}

/** A question's picture, as wide as there is room and in its own proportions. */
export function OutlinePicture({ address, maxHeight }: OutlinePictureProps) {
  const { uri, aspectRatio } = usePicture(address);
  const maxWidth = maxHeight === undefined ? undefined : maxHeight * aspectRatio;
  return <ImageSharedElement source={uri} style={[styles.picture, { aspectRatio, maxWidth }]} />;
}

const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 12 },
});
