import { StyleSheet, View } from 'react-native';

import { Sweep } from '../motion';
import { COLOR } from '../theme';

/** Without a value it runs for as long as it is shown. */
export function ProgressBar({ percent, label }: { percent?: number; label?: string }) {
  return (
    <View
      style={styles.track}
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
    >
      {percent === undefined ? (
        <Sweep>
          <View style={[styles.bar, styles.part]} />
        </Sweep>
      ) : (
        <View style={[styles.bar, { width: `${percent}%` }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 4, borderRadius: 4, overflow: 'hidden', backgroundColor: COLOR.white },
  bar: { height: '100%', borderRadius: 4, backgroundColor: COLOR.primary[500] },
  part: { width: '60%', alignSelf: 'center' },
});
