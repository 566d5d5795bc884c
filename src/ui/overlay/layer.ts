import { Platform, StyleSheet, type ViewStyle } from 'react-native';

/** Layers above the app, lowest first. Only browsers know "fixed"; there a layer stands in the page, not in the app. */
const layer = (zIndex: number): ViewStyle => ({
  position: (Platform.OS === 'web' ? 'fixed' : 'absolute') as 'absolute',
  left: 0,
  right: 0,
  zIndex,
});

export const layers = StyleSheet.create({
  overlay: layer(100),
  notice: layer(300),
  toast: layer(400),
  loading: layer(500),
});
