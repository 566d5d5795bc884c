/*
 * Centres a picture, a fixed title and a note on an otherwise empty page. The note is shown as it
 * is passed, not looked up as a translation key, and it may be empty.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';

/** In place of the topics of the day while the learner can't take them. */
export const CannotLearningTopicComponent = ({ textAlert }: { textAlert: string }) => (
  <View style={styles.page}>
    <Icon icon="tavoLock" />
    <View style={styles.title}>
      <Icon icon="lock" />
      <I18Text tx="common.unlockDailyTopic" role="heading" size="lg" weight="bold" align="center" style={styles.text} />
    </View>
    <I18Text text={textAlert} align="center" style={styles.note} />
  </View>
);

/**
 * flexShrink lets a long title wrap beside the lock instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: SPACE.dialog },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  note: { maxWidth: 400 },
});
