import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Outlook, Screen } from '@/ui';

import { formColumn, formPage, HEADER, useFormTop } from './formPage';

/** The frame of a single step under the navigator's header. */
export const StepPage = ({ children }: { children: ReactNode }) => (
  <Screen preset="auto" contentContainerStyle={styles.page}>
    <View style={formPage}>
      <View style={[formColumn, { marginTop: useFormTop(HEADER) }]}>{children}</View>
    </View>
    <Outlook isAtEdge />
  </Screen>
);

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
