import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { ClipName } from './types';

/**
 * A short scene in an endless loop that covers its frame. In a browser it is one small file that moves by
 * itself; for who asks for less motion it stands still.
 */
export function WelcomeClip({ name }: { name: ClipName }) {
  const isStill = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
  const backgroundImage = `url(/clips/${name}${isStill ? '-still' : ''}.svg)`;
  return <View aria-hidden style={[styles.clip, { backgroundImage } as ViewStyle]} />;
}

const styles = StyleSheet.create({
  clip: { flex: 1, alignSelf: 'stretch', backgroundSize: 'cover', backgroundPosition: 'center' } as ViewStyle,
});
