/*
 * Holds the white rounded card in which the views of the trial lesson sit.
 */
import { StyleSheet } from 'react-native';

import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

export const guideStyles = StyleSheet.create({
  card: { gap: SPACE.blocks, padding: SPACE.card, borderRadius: 16, backgroundColor: COLOR.white },
});
