import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useStateOf } from '@/core/State';

import { fromLeft } from '../layout/fromLeft';
import { useBoxOf } from '../layout/useBoxOf';
import { Motion } from '../motion';
import { Portal, useBackKey } from '../overlay';
import { Touch } from '../touch/Touch';
import type { Stop, Walkthrough } from './Walkthrough';
import { WalkthroughHint } from './WalkthroughHint';
import { useWalkthrough } from './WalkthroughProvider';

/** Shows where the walkthrough stands, over everything else. */
export function WalkthroughOverlay() {
  const walkthrough = useWalkthrough();
  const stop = useStateOf(walkthrough.shown);
  useBackKey(walkthrough.leave, stop !== undefined);
  return stop && <Spotlight key={stop.name} stop={stop} walkthrough={walkthrough} />;
}

/** Around the view, so that it touches nothing. */
const MARGIN = 4;

/** Darkens everything but one view. */
function Spotlight({ stop, walkthrough }: { stop: Stop; walkthrough: Walkthrough }) {
  const { width, height } = useWindowDimensions();
  const box = useBoxOf(stop.view);
  const isFirst = stop === walkthrough.stops.get()[0];
  const place = box && {
    ...fromLeft(box.x - MARGIN),
    top: box.y - MARGIN,
    width: box.width + 2 * MARGIN,
    height: box.height + 2 * MARGIN,
  };
  return (
    <Portal>
      <Motion
        isShown
        role="dialog"
        aria-modal
        aria-label={stop.label}
        onAccessibilityEscape={walkthrough.leave}
        style={styles.layer}
      >
        {place && <View style={[styles.light, place, { boxShadow: `0 0 0 ${width + height}px rgba(0, 0, 0, 0.6)` }]} />}
        <Pressable accessible={false} tabIndex={-1} onPress={walkthrough.touch} style={StyleSheet.absoluteFill} />
        {place && walkthrough.isLast(stop) && (
          <Touch role="button" aria-label={stop.label} onPress={walkthrough.touch} style={[styles.light, place]} />
        )}
        {box && !isFirst && <WalkthroughHint text={walkthrough.hint} at={box} />}
      </Motion>
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  light: { position: 'absolute', borderRadius: 20 },
});
