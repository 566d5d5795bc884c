import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import type { Movement } from './types';
import { useRest } from './useRest';

/** What a `movement` or `gradually` moves. A browser does so with any view, by itself. */
export { View as MovingView };

/** For what moves over and over: it rests while it is out of sight. */
export const RestingView = (props: ViewProps) => <View {...props} ref={useRest()} />;

/** The style that makes a view move so. In a browser its looks on the way have another name. */
export const movement = ({ animationName, ...way }: Movement): ViewStyle =>
  StyleSheet.create({ movement: { ...way, animationKeyframes: animationName } as ViewStyle }).movement;
