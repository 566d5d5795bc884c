import type { StyleProp, ViewStyle } from 'react-native';

/** A remote picture without its colours. */
export interface ImageGrayScaleProps {
  url: string;
  style?: StyleProp<ViewStyle>;
}

/** An SVG colour matrix: the green of each pixel becomes its grey, and adds to what covers the ground. */
export const GREY = [
  [0, 1, 0, 0, 0],
  [0, 1, 0, 0, 0],
  [0, 1, 0, 0, 0],
  [0, 1, 0, 1, 0],
].flat();

/** Room above the picture and before it. */
export const INSET = { paddingTop: 8, paddingStart: 8 };
