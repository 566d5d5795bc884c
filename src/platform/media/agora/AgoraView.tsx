import { Platform, StyleSheet } from 'react-native';
import { RtcSurfaceView, RtcTextureView } from 'react-native-agora';

import type { VideoViewProps } from '../types';

/** Android's surfaces lie below the window: they keep square corners, and two of them can't overlap. */
const Surface = Platform.OS === 'android' ? RtcTextureView : RtcSurfaceView;

export const AgoraView = ({ uid, accessibilityLabel }: VideoViewProps) => (
  <Surface style={StyleSheet.absoluteFill} canvas={{ uid }} accessibilityLabel={accessibilityLabel} />
);
