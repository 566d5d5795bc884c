import { AccessibilityInfo, type HostInstance, Platform } from 'react-native';

/** A screen reader reads what has just come, and keys go on from there. */
export function readFrom(heading: HostInstance): void {
  if (Platform.OS !== 'web') return AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  const element = heading as unknown as HTMLElement;
  // A button among them stays one for the tab key, and shows the focus. Others take it to be read, not to be pressed.
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}
