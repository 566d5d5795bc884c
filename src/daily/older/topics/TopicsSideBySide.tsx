import { StyleSheet, View } from 'react-native';

import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';

import type { DailyRow } from '../rowsOf';
import { DailyTopicView } from './DailyTopicView';

/** One row of the grid. The last one may have places left. */
export const TopicsSideBySide = ({ topics = [], category }: Pick<DailyRow, 'topics' | 'category'>) => (
  <View style={styles.row}>
    {Array.from({ length: NUM_OF_COLS }, (_, place) => {
      const topic = topics[place];
      return (
        <View key={place} style={styles.place}>
          {topic && <DailyTopicView topic={topic} category={category} />}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  place: { flex: 1 },
});
