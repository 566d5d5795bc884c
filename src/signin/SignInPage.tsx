import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Motion, Screen } from '@/ui';

/** The frame of the forms with which a learner comes in: one column, as wide as a form can be read. */
export const SignInPage = ({ children }: { children: ReactNode }) => (
  <Screen preset="auto" safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.content}>
    <Motion isShown from="right" style={styles.column}>
      {children}
    </Motion>
  </Screen>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', padding: 24 },
  column: { flexGrow: 1, width: '100%', maxWidth: 500 },
});
