import type { ViewStyle } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

/** All small forms on the way in share one place: below the arrow on a phone, in the middle of a tablet. */
export const formPage: ViewStyle = { flexGrow: 1, alignItems: 'center', padding: SPACE.dialog };

/** A line with a link, and its room in the form that has none: one changes from login to sign-up, and nothing moves. */
export const linkLine: ViewStyle = { minHeight: 32 };

/** As wide as a form can be read. */
export const formColumn: ViewStyle = {
  width: '100%',
  maxWidth: 500,
  marginVertical: isTablet ? 'auto' : 0,
  gap: 20,
};
