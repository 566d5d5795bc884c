export { COLOR, colors } from './colors';
export { customFontsToLoad, useFontsLoaded } from './fonts';
export { $styles, globalStyles } from './globalStyles';
export { INK, paint } from './ink';
export { spacing, timing } from './spacing';
export { typography } from './typography';
export { tintAt } from './tints';
export { type TextWeight, weightStyle } from './weightStyle';
