import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { LongList } from '@/ui';

import { LevelRoadmapItemView } from './LevelRoadmapItemView';
import { openLevel } from './openLevel';

interface ListLevelRoadmapViewProps {
  levels: readonly LevelRoadmap[];
  /** Above the first level. */
  header?: ReactElement;
}

const keyOf = ({ level }: LevelRoadmap) => String(level);
const Gap = () => <View style={styles.gap} />;

/** The levels one below the other, from side to side like a path. */
export const ListLevelRoadmapView = ({ levels, header }: ListLevelRoadmapViewProps) => (
  <LongList
    data={levels}
    keyExtractor={keyOf}
    renderItem={({ item, index }) => (
      <LevelRoadmapItemView lv={item} index={index} alignSpace={36} onPress={openLevel} />
    )}
    ItemSeparatorComponent={Gap}
    ListHeaderComponent={header}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({
  gap: { height: 16 },
  /** The last level stands clear of the trees. */
  content: { paddingBottom: 120 },
});
