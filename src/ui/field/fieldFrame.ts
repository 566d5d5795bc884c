import type { ViewStyle } from 'react-native';

import { COLOR } from '../theme';

/** The frame of a field, also of one in which nobody types. */
export const fieldFrame: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  height: 52,
  paddingHorizontal: 14,
  borderWidth: 1,
  borderColor: COLOR.gray[300],
  borderRadius: 14,
  backgroundColor: COLOR.white,
};
