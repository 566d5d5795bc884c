import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

/** The frame of a single step under the navigator's header; on tablets it stands in the middle. */
export const StepPage = ({ children }: { children: ReactNode }) => (
  <Screen preset="auto" safeAreaEdges={['bottom']} contentContainerStyle={[styles.page, isTablet && styles.middle]}>
    <View style={styles.column}>{children}</View>
  </Screen>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', padding: 24 },
  middle: { justifyContent: 'center' },
  column: { width: '100%', maxWidth: 500, gap: 20 },
});
