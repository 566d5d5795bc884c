import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { COLOR } from '../theme';

/** Two dots that chase each other around a circle, each growing while the other shrinks. */
export function ChasingDots({ size = 18, color = COLOR.blue }: { size?: number; color?: string }) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 2000, easing: Easing.linear, useNativeDriver: true }),
    );
    loop.start();
    return () => loop.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const scaled = (outputRange: number[]) => ({
    transform: [{ scale: turn.interpolate({ inputRange: [0, 0.5, 1], outputRange }) }],
  });
  const dot = { width: size * 0.6, height: size * 0.6, borderRadius: size * 0.3, backgroundColor: color };
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Animated.View style={[dot, styles.first, scaled([0, 1, 0])]} />
      <Animated.View style={[dot, styles.second, scaled([1, 0, 1])]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  first: { position: 'absolute', top: 0, right: 0 },
  second: { position: 'absolute', bottom: 0, left: 0 },
});
