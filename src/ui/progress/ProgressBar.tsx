import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Sweep } from '../motion';
import { gradually } from '../motion/gradually';
import { MovingView } from '../motion/MovingView';
import { COLOR } from '../theme';

interface ProgressBarProps {
  /** Without a value it runs for as long as it is shown. */
  percent?: number;
  label?: string;
  /** What a screen reader reads in place of the percentage, "3/8" for instance. */
  text?: string;
  color?: string;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({ percent, label, text, color, style }: ProgressBarProps) {
  const fill = color ? { backgroundColor: color } : undefined;
  return (
    <View
      style={[styles.track, style]}
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      aria-valuetext={text}
    >
      {percent === undefined ? (
        <Sweep>
          <View style={[styles.bar, styles.part, fill]} />
        </Sweep>
      ) : (
        <MovingView style={[styles.bar, gradually('width 300ms'), { width: `${percent}%` }, fill]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 4, borderRadius: 4, overflow: 'hidden', backgroundColor: COLOR.white },
  bar: { height: '100%', borderRadius: 4, backgroundColor: COLOR.primary[500] },
  part: { width: '60%', alignSelf: 'center' },
});
