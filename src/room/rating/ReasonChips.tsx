import { StyleSheet, View } from 'react-native';

import type { RatingScore } from '@/core/model/afterLessonRecords';
import { I18Text, Touch } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

interface ReasonChipsProps {
  reasons: RatingScore['comments'];
  chosen: readonly number[];
  onPress: (id: number) => void;
}

export const ReasonChips = ({ reasons, chosen, onPress }: ReasonChipsProps) => (
  <View style={styles.rows}>
    {reasons.map(({ id, content }) => {
      const isChosen = chosen.includes(id);
      const { backgroundColor, color } = paint(isChosen ? COLOR.primary[500] : COLOR.gray[200]);
      return (
        <Touch
          key={id}
          role="checkbox"
          aria-checked={isChosen}
          onPress={() => onPress(id)}
          style={[styles.chip, { backgroundColor }]}
        >
          <I18Text text={content} size="xs" weight="medium" color={color} />
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  chip: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8, borderRadius: 20 },
});
