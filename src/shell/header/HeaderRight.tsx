import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { SPACE } from '@/ui/layout/space';

/** The browser's header leaves no room at its right edge; those of phones do. */
export const HeaderRight = ({ children }: { children: ReactNode }) => (
  <View style={Platform.OS === 'web' && styles.web}>{children}</View>
);

const styles = StyleSheet.create({
  web: { marginEnd: SPACE.page },
});
