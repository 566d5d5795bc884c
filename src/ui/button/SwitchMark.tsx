import { StyleSheet, View } from 'react-native';

import { isRTL } from '@/i18n';

import { gradually } from '../motion/gradually';
import { MovingView } from '../motion/MovingView';
import { COLOR } from '../theme';

/** How far the thumb goes. */
const WAY = isRTL ? -20 : 20;

/** Shows whether something is on. The row around it is what one presses: a `Touch` with the role "switch". */
export function SwitchMark({ isOn }: { isOn: boolean }) {
  const place = { transform: [{ translateX: isOn ? WAY : 0 }] };
  return (
    <View style={[styles.track, isOn && styles.on]}>
      <MovingView style={[styles.thumb, gradually('transform 150ms'), place]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: 48, height: 28, padding: 2, borderRadius: 14, backgroundColor: COLOR.gray[400] },
  on: { backgroundColor: COLOR.primary[500] },
  thumb: { width: 24, height: 24, borderRadius: 12, backgroundColor: COLOR.white },
});
