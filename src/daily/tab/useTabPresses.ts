import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Presses that follow each other this closely count together. */
const TOGETHER_WITHIN_MS = 300;

/** Tells how often in a row the screen's own tab has been pressed while the screen was open. */
export function useTabPresses(onPressed: (count: number) => void): void {
  const navigation = useNavigation();
  const latest = useRef(onPressed);
  useEffect(() => {
    latest.current = onPressed;
  });
  useEffect(() => {
    let count = 0;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const settle = () => {
      latest.current(count);
      count = 0;
    };
    const tab = navigation.getParent('Tabbar') as { addListener?: (type: string, act: () => void) => () => void };
    const stop = tab?.addListener?.('tabPress', () => {
      if (!navigation.isFocused()) return;
      count++;
      clearTimeout(pause);
      pause = setTimeout(settle, TOGETHER_WITHIN_MS);
    });
    return () => {
      stop?.();
      clearTimeout(pause);
    };
  }, [navigation]);
}
