import { StyleSheet, View, type ViewStyle } from 'react-native';

import { isRTL } from '@/i18n';

import { prefersStillness } from '../motion/prefersStillness';
import { TransitionView } from '../motion/TransitionView';
import { COLOR } from '../theme';

/** How far the thumb goes. */
const WAY = isRTL ? -20 : 20;

/** Shows whether something is on. The row around it is what one presses: a `Touch` with the role "switch". */
export function SwitchMark({ isOn }: { isOn: boolean }) {
  const slide = {
    transform: [{ translateX: isOn ? WAY : 0 }],
    transitionProperty: 'transform',
    transitionDuration: prefersStillness() ? '0ms' : '150ms',
  } as ViewStyle;
  return (
    <View style={[styles.track, isOn && styles.on]}>
      <TransitionView style={[styles.thumb, slide]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: 48, height: 28, padding: 2, borderRadius: 14, backgroundColor: COLOR.gray[400] },
  on: { backgroundColor: COLOR.primary[500] },
  thumb: { width: 24, height: 24, borderRadius: 12, backgroundColor: COLOR.white },
});
