import { StyleSheet, View } from 'react-native';

import { Portal } from '../overlay';
import { useIsNew } from './useIsNew';

/** For what comes and goes by itself: with every other value of `of` the screen takes no press for a moment. */
export function TapShield({ of }: { of: unknown }) {
  if (!useIsNew(of)) return null;
  return (
    <Portal layer="call" isModal={false}>
      <View style={StyleSheet.absoluteFill} />
    </Portal>
  );
}
