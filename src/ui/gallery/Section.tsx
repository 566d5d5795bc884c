import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <I18Text role="heading" text={title} preset="subheading" />
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12, borderRadius: 16, padding: 16, backgroundColor: COLOR.background[500] },
  content: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 12 },
});
