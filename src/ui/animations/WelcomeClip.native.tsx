import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import gettingstarted from '../../../assets/animations/gettingstarted.json';
import video_gv from '../../../assets/animations/video_gv.json';
import video_hv from '../../../assets/animations/video_hv.json';
import type { ClipName } from './types';

const clips: Record<ClipName, { file: unknown; poster: number }> = {
  gettingstarted: { file: gettingstarted, poster: 0 },
  video_gv: { file: video_gv, poster: 0.2 },
  video_hv: { file: video_hv, poster: 0.7 },
};

/** A short scene in an endless loop that covers its frame; for who asks for less motion it stands still. */
export function WelcomeClip({ name }: { name: ClipName }) {
  const [isStill, setIsStill] = useState(false);
  useEffect(() => void AccessibilityInfo.isReduceMotionEnabled().then(setIsStill), []);

  const { file, poster } = clips[name];
  const motion = isStill ? { progress: poster } : { autoPlay: true, loop: true };
  return (
    <View style={styles.frame} accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
      <LottieView
        key={String(isStill)}
        source={file as AnimationObject}
        resizeMode="cover"
        style={styles.clip}
        {...motion}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignSelf: 'stretch', pointerEvents: 'none' },
  clip: { flex: 1 },
});
