import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScreenSize } from '../layout/useScreenSize';
import { Image } from './Image';
import { useZoom } from './useZoom';

interface CloseupProps {
  uri: string;
  label?: string;
  /** A picture that was enlarged takes all swipes for itself. */
  onZoom: (isZoomed: boolean) => void;
  onLeave: () => void;
}

/** One picture that fills the screen and can be enlarged. */
export function Closeup({ uri, label, onZoom, onLeave }: CloseupProps) {
  const { width, height } = useScreenSize();
  const { placement, pull, handlers } = useZoom(onLeave);
  const isZoomed = placement.scale > 1;
  useEffect(() => onZoom(isZoomed), [isZoomed, onZoom]);
  const transform = [{ translateX: placement.x }, { translateY: placement.y + pull }, { scale: placement.scale }];
  return (
    <View style={{ width, height }} {...handlers}>
      <View style={[styles.picture, { transform }]}>
        <Image source={uri} resizeMode="contain" style={styles.picture} accessibilityLabel={label} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1 },
});
