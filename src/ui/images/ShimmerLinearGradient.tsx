import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Sweep } from '../motion';
import { prefersStillness } from '../motion/prefersStillness';

interface ShimmerLinearGradientProps {
  style?: StyleProp<ViewStyle>;
  delay?: number;
}

/** A soft light that runs over a grey box while its content is on the way. */
export function ShimmerLinearGradient({ style, delay }: ShimmerLinearGradientProps) {
  return (
    <View style={[styles.box, style]} aria-hidden>
      {!prefersStillness() && (
        <Sweep delay={delay}>
          <View style={styles.light} />
        </Sweep>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** A shade darker than whatever lies below: on a white card, and on a page with a colour of its own. */
  box: { overflow: 'hidden', backgroundColor: 'rgba(31, 41, 55, 0.07)' },
  light: {
    flex: 1,
    backgroundImage: 'linear-gradient(90deg, #FFFFFF00 10%, #FFFFFF99 50%, #FFFFFF00 90%)',
  },
});
