import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Sweep } from '../motion';
import { COLOR } from '../theme';

const { 50: pale, 100: light, 200: soft } = COLOR.gray;

interface ShimmerLinearGradientProps {
  style?: StyleProp<ViewStyle>;
  delay?: number;
}

/** A soft light that runs over a grey box while its content is on the way. */
export function ShimmerLinearGradient({ style, delay }: ShimmerLinearGradientProps) {
  return (
    <View style={[styles.box, style]} aria-hidden>
      <Sweep delay={delay}>
        <View style={styles.light} />
      </Sweep>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: soft },
  light: {
    flex: 1,
    backgroundImage: `linear-gradient(90deg, ${soft} 10%, ${light} 30%, ${pale} 50%, ${light} 70%, ${soft} 90%)`,
  },
});
