import { StyleSheet } from 'react-native';

import { isTablet } from '../layout/deviceLayout';
import { COLOR } from '../theme';

const RADIUS = 20;
/** What the handle takes, above the title. */
export const GRIP = 24;

/** The look of a sheet, however it is moved. */
export const sheetStyles = StyleSheet.create({
  width: { width: isTablet ? '60%' : '100%', maxWidth: 720 },
  sheet: {
    backgroundColor: COLOR.white,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    overflow: 'hidden',
    boxShadow: '0 0 16px rgba(0, 0, 0, 0.15)',
  },
  floating: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  grip: { alignItems: 'center', justifyContent: 'center', height: GRIP },
  handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: COLOR.gray[300] },
});
