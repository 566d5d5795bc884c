import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Screen } from '@/ui';

import { formColumn, formPage } from './formPage';

/** The frame of a single step under the navigator's header. */
export const StepPage = ({ children }: { children: ReactNode }) => (
  <Screen preset="auto" safeAreaEdges={['bottom']} contentContainerStyle={formPage}>
    <View style={formColumn}>{children}</View>
  </Screen>
);
