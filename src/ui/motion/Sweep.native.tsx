import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

/** Moves its content across the box from left to right, over and over. */
export function Sweep({ children }: { children: ReactNode }) {
  const [width, setWidth] = useState(0);
  const way = useRef(new Animated.Value(-1)).current;
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    const loop = Animated.loop(Animated.timing(way, { toValue: 1, duration: 1500, easing, useNativeDriver: true }));
    loop.start();
    return () => loop.stop();
  }, [way]);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[StyleSheet.absoluteFill, { transform: [{ translateX: Animated.multiply(way, width) }] }]}
    >
      {children}
    </Animated.View>
  );
}
