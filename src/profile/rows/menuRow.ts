import type { ViewStyle } from 'react-native';

/** A row on a card. What shows under a pointer reaches a little beyond its words. */
export const menuRow: ViewStyle = {
  minHeight: 48,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  marginHorizontal: -8,
  paddingHorizontal: 8,
  paddingVertical: 12,
  borderRadius: 12,
};
