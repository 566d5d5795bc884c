import { StyleSheet, type ViewStyle } from 'react-native';

import { Image } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { MovingView } from '@/ui/motion/MovingView';
import { prefersStillness } from '@/ui/motion/prefersStillness';
import { usePresence } from '@/ui/motion/usePresence';

const SIZE = 100;
const RISES_FOR_MS = 3000;

/** Rises from the screen's lower edge, and fades on its way. */
export function RisingSticker({ address }: { address: string }) {
  const { height } = useScreenSize();
  const isStill = prefersStillness();
  const { isIn } = usePresence(true, RISES_FOR_MS);
  const place = { transform: [{ translateY: isIn || isStill ? height / 4 : height - SIZE }] };
  return (
    <MovingView pointerEvents="none" aria-hidden style={[styles.place, !isStill && styles.rising, place]}>
      <MovingView style={isStill ? undefined : [styles.fading, { opacity: isIn ? 0 : 1 }]}>
        <Image source={address} resizeMode="contain" style={styles.sticker} />
      </MovingView>
    </MovingView>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, alignSelf: 'center' },
  rising: { transition: `transform ${RISES_FOR_MS}ms ease-in-out` } as ViewStyle,
  fading: { transition: 'opacity 500ms 1000ms' } as ViewStyle,
  sticker: { width: SIZE, height: SIZE },
});
