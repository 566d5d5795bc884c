import { StyleSheet, View } from 'react-native';

import type { TopicItem } from '@/core/model/topicRecords';
import { isTablet } from '@/ui/layout/deviceLayout';

import { TopicGlobalItem } from './TopicGlobalItem';

const PLACES = isTablet ? [0, 1, 2] : [0];

interface TopicsSideBySideProps {
  topics: readonly TopicItem[];
  isTutorial?: boolean;
}

/** One row of a grid. The last one may have places left. */
export const TopicsSideBySide = ({ topics, isTutorial }: TopicsSideBySideProps) => (
  <View style={styles.row}>
    {PLACES.map((place) => {
      const topic = topics[place];
      return (
        <View key={place} style={styles.place}>
          {topic && <TopicGlobalItem item={topic} isTutorial={isTutorial && place === 0} />}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  place: { flex: 1 },
});
