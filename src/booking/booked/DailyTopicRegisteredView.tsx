import type { StyleProp, ViewStyle } from 'react-native';

/** Under construction. */
export function DailyTopicRegisteredView(_props: { style?: StyleProp<ViewStyle> }) {
  return null;
}
