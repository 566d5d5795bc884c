import { useEffect, useState } from 'react';
import { Image as ImageQuery } from 'react-native';

import { fitSize, type Size } from './fitSize';
import { Image, type ImageProps } from './Image';
import { addressOf } from './types';

const UNKNOWN: Size = { width: 0, height: 0 };

/** The picture's own size; zero until it is known. */
export function useNaturalSize(address: string): Size {
  const [known, setKnown] = useState({ address: '', size: UNKNOWN });
  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    ImageQuery.getSize(
      address,
      (width, height) => isWanted && setKnown({ address, size: { width, height } }),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [address]);
  return known.address === address ? known.size : UNKNOWN;
}

export function useAutoImage(
  address: string,
  [maxWidth, maxHeight]: [width?: number, height?: number] = [],
): [number, number] {
  const { width, height } = fitSize(useNaturalSize(address), maxWidth, maxHeight);
  return [width, height];
}

/** A picture in its own proportions, as large as the limits allow. */
export function AutoImage({
  maxWidth,
  maxHeight,
  style,
  ...image
}: ImageProps & { maxWidth?: number; maxHeight?: number }) {
  const [width, height] = useAutoImage(addressOf(image.source), [maxWidth, maxHeight]);
  return <Image {...image} style={[{ width, height }, style]} />;
}
