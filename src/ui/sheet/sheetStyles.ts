import { StyleSheet, type ViewStyle } from 'react-native';

import { useShare } from '../layout/useShare';
import { COLOR } from '../theme';

const RADIUS = 20;
/** What the handle takes, above the title. */
export const GRIP = 24;

/** In the middle of a tablet. */
export const useSheetWidth = (): ViewStyle => ({ width: useShare('60%'), maxWidth: 720 });

/** The look of a sheet, however it is moved. */
export const sheetStyles = StyleSheet.create({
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
