import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useStateOf } from '@/core/State';

import { fromLeft } from '../layout/fromLeft';
import { Motion } from '../motion';
import { Portal, useBackKey } from '../overlay';
import type { Box } from '../popover/placeBeside';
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
/** What comes above the view later on moves it. */
const LOOK_AGAIN = 250;

const isSame = (one: Box, other: Box): boolean =>
  one.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height;

function useBoxOf({ view }: Stop): Box | undefined {
  const [box, setBox] = useState<Box>();
  useEffect(() => {
    const measure = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        const next = { x, y, width, height };
        setBox((last) => (last && isSame(last, next) ? last : next));
      });
    measure();
    const timer = setInterval(measure, LOOK_AGAIN);
    return () => clearInterval(timer);
  }, [view]);
  return box;
}

/** Darkens everything but one view. */
function Spotlight({ stop, walkthrough }: { stop: Stop; walkthrough: Walkthrough }) {
  const { width, height } = useWindowDimensions();
  const box = useBoxOf(stop);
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
        {place && (
          <View style={[styles.light, place, { boxShadow: `0 0 0 ${width + height}px rgba(0, 0, 0, 0.6)` }]} />
        )}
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
