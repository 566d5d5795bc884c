import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Outlook, Screen } from '@/ui';
import type { IconName } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';

interface FormPageProps {
  /** Stands below the fields. */
  tavo: IconName;
  children: ReactNode;
}

/** A page of a few fields. */
export const FormPage = ({ tavo, children }: FormPageProps) => (
  <Screen preset="scroll" contentContainerStyle={styles.page}>
    <View style={styles.form}>{children}</View>
    <Outlook tavo={tavo} isAtEdge />
  </Screen>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  form: { flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center', gap: 12, padding: SPACE.page },
});
