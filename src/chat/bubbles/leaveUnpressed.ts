import { type GestureResponderEvent, Platform } from 'react-native';

/** What a held finger has opened may lie under it. In a browser its release would count as a press there. */
export function leaveUnpressed({ nativeEvent }: GestureResponderEvent): void {
  const { type } = nativeEvent as { type?: string };
  if (Platform.OS !== 'web' || type !== 'touchstart') return;
  const release = (event: TouchEvent) => event.preventDefault();
  document.addEventListener('touchend', release, { once: true, capture: true, passive: false });
}
