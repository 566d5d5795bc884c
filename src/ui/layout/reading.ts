import type { ViewStyle } from 'react-native';

/**
 * The way in which something is read, whatever the learner's language. Given beside a style sheet, not in it: there a
 * browser's development build drops `direction`.
 */
export const READ_FROM_LEFT: ViewStyle = { direction: 'ltr' };
export const READ_FROM_RIGHT: ViewStyle = { direction: 'rtl' };
