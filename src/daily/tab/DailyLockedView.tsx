import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { INK } from '@/ui/theme';

/** In place of the topics while the learner's level is too low for them. */
export const DailyLockedView = () => (
  <View style={styles.page}>
    <Icon icon="dailyBlockAccess" />
    <I18Text tx="daily.blockTitle" role="heading" size="lg" weight="bold" align="center" />
    <I18Text tx="daily.blockNote" color={INK.gray} align="center" style={styles.note} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 34 },
  note: { maxWidth: 400 },
});
