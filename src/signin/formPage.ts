import type { ViewStyle } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useSharedTop } from '@/ui/layout/useSharedTop';

/** All small forms on the way in share one place: below the arrow on a phone, on a tablet where `useFormTop` says. */
export const formPage: ViewStyle = { flexGrow: 1, alignItems: 'center', padding: SPACE.dialog };

/** A line with a link, and its room in the form that has none: one changes from login to sign-up, and nothing moves. */
export const linkLine: ViewStyle = { minHeight: 32 };

/** As wide as a form can be read. */
export const formColumn: ViewStyle = {
  width: '100%',
  maxWidth: 500,
  gap: 20,
};

/** Of the login page, the highest of them. */
const HIGHEST = 676;
/** The navigator's, the highest bar above any of them. */
export const HEADER = 64;

/** Above the form, and below a bar so high. From one form to the next, Tavo and the title stay where they are. */
export function useFormTop(bar: number): number {
  const top = useSharedTop(HIGHEST);
  return isTablet ? Math.max(HEADER, top) - bar : 0;
}
