/*
 * Shows the reasons as checkboxes that wrap into centred rows. It keeps no choice itself: a press
 * reports the reason's id, and the chip changes only when the owner hands down a new `chosen`.
 */
import { StyleSheet, View } from 'react-native';

import type { RatingScore } from '@/core/model/afterLessonRecords';

import { Choice } from '../Choice';

interface ReasonChipsProps {
  reasons: RatingScore['comments'];
  /**
   * Ids, not places in `reasons`; their order makes no difference here.
   */
  chosen: readonly number[];
  onPress: (id: number) => void;
}

export const ReasonChips = ({ reasons, chosen, onPress }: ReasonChipsProps) => (
  <View style={styles.rows}>
    {reasons.map(({ id, content }) => (
      <Choice
        key={id}
        role="checkbox"
        text={content}
        size="xs"
        isChosen={chosen.includes(id)}
        onPress={() => onPress(id)}
        style={styles.chip}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8, borderRadius: 20 },
});
