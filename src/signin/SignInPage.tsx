import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Motion, Outlook, Screen } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

import { BACK_BAR, BackBar } from './BackBar';
import { formColumn, formPage, useFormTop } from './formPage';

interface SignInPageProps {
  /** From one step of the page to the one before. */
  onBack?: () => void;
  children: ReactNode;
}

/** The frame of the forms with which a learner comes in. */
export function SignInPage({ onBack, children }: SignInPageProps) {
  const marginTop = useFormTop(onBack ? BACK_BAR : 0);
  return (
    <Screen preset="auto" safeAreaEdges={onBack ? ['top'] : ['top', 'bottom']} contentContainerStyle={styles.page}>
      <View style={formPage}>
        {onBack && <BackBar onBack={onBack} />}
        <Motion isShown from="right" style={[formColumn, { marginTop }, !isTablet && styles.high]}>
          {children}
        </Motion>
      </View>
      {onBack && <Outlook isAtEdge />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  // A phone's last button is in reach of the thumb.
  high: { flexGrow: 1 },
});
