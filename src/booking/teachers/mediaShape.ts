import type { ViewStyle } from 'react-native';

export const VIDEO = 16 / 9;

/** The top of a teacher's card. */
export const mediaShape: ViewStyle = { width: '100%', aspectRatio: VIDEO };
