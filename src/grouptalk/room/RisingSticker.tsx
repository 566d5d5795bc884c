import { StyleSheet, type ViewStyle } from 'react-native';

import { Image } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { prefersStillness } from '@/ui/motion/prefersStillness';
import { TransitionView } from '@/ui/motion/TransitionView';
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
    <TransitionView pointerEvents="none" aria-hidden style={[styles.place, !isStill && styles.rising, place]}>
      <TransitionView style={isStill ? undefined : [styles.fading, { opacity: isIn ? 0 : 1 }]}>
        <Image source={address} resizeMode="contain" style={styles.sticker} />
      </TransitionView>
    </TransitionView>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, alignSelf: 'center' },
  rising: {
    transitionProperty: 'transform',
    transitionDuration: `${RISES_FOR_MS}ms`,
    transitionTimingFunction: 'ease-in-out',
  } as ViewStyle,
  fading: { transitionProperty: 'opacity', transitionDelay: '1000ms', transitionDuration: '500ms' } as ViewStyle,
  sticker: { width: SIZE, height: SIZE },
});
