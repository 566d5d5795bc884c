/*
 * Sets `SuggestedTeachers` on a white ground with some room above and gives it a title. The list
 * of teachers is passed on as it came, even when it is empty.
 */
import { StyleSheet, View } from 'react-native';

import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { COLOR } from '@/ui/theme';
import { SuggestedTeachers } from '@/unreached/daily/older/blocks/SuggestedTeachers';

/** The teachers whom learners rate highest. */
export const TopTeacherCard = ({ teachers }: { teachers: readonly ModeratorSuggestion[] }) => (
  <View style={styles.card}>
    <SuggestedTeachers title={{ text: 'Top teachers', size: 24 }} teachers={teachers} />
  </View>
);

const styles = StyleSheet.create({
  card: { paddingTop: 16, backgroundColor: COLOR.white },
});
