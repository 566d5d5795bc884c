import type { StyleProp, ViewStyle } from 'react-native';

/** Under construction. */
export function BlockTopicRegistrationView(_props: { style?: StyleProp<ViewStyle>; onUpdateLayout?: () => void }) {
  return null;
}
