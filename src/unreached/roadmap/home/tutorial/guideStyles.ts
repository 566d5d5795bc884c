import { StyleSheet } from 'react-native';

import { COLOR } from '@/ui/theme';

export const guideStyles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: COLOR.white },
});
