import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fromLeft } from '../layout/fromLeft';
import { Portal } from '../overlay';
import { lastPress } from './lastPress';

/** A finger that taps twice does so within this time. */
const DOUBLE_TAP_MS = 350;
/** So far from the first tap may the second one be. */
const REACH = 24;

interface TapShieldProps {
  of: unknown;
  /** For what a press has brought about: only the place of that press is shielded, and all else answers at once. */
  isUnderFinger?: boolean;
}

/**
 * For what comes and goes by itself. With every other value of `of` the screen takes no press for a moment: the tap, or
 * its second half, was meant for what stood there before.
 */
export function TapShield({ of, isUnderFinger = false }: TapShieldProps) {
  const [last, setLast] = useState(of);
  const [isNew, setNew] = useState(false);
  // What comes and goes at once has brought the old value back, and is news all the same.
  if (!Object.is(last, of)) {
    setLast(of);
    setNew(true);
  }
  useEffect(() => {
    if (!isNew) return;
    const timer = setTimeout(() => setNew(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [isNew, of]);
  if (!isNew) return null;
  const { x, y } = lastPress.get();
  const place = { transform: [{ translateX: x - REACH }, { translateY: y - REACH }] };
  return (
    <Portal layer="call" isModal={false}>
      <View style={isUnderFinger ? [styles.spot, place] : StyleSheet.absoluteFill} />
    </Portal>
  );
}

const styles = StyleSheet.create({
  spot: { position: 'absolute', ...fromLeft(0), top: 0, width: 2 * REACH, height: 2 * REACH },
});
