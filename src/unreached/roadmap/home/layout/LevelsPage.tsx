import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useChild } from '@/core/store/accessors';
import { isTablet } from '@/ui/layout/deviceLayout';

import { MissingLevels } from '../../levels/MissingLevels';
import { home, useHome } from '../data/useHome';
import { ListLevelRoadmapView } from '../road/ListLevelRoadmapView';
import { RoadmapView } from '../road/RoadmapView';

/** The road of all levels: a list on a phone, drawn on a tablet. Whoever has still to be tested stands on none. */
export function LevelsPage({ header }: { header: ReactElement }) {
  const { levels, errors } = useHome();
  const level = useChild()?.level ?? 0;
  const shown = level < 0 ? [] : levels;
  if (shown && !isTablet) {
    return <ListLevelRoadmapView levels={shown} header={<View style={styles.top}>{header}</View>} />;
  }
  return (
    <ScrollView contentContainerStyle={[styles.page, styles.top]}>
      {header}
      {shown ? <RoadmapView levels={shown} /> : <MissingLevels error={errors.levels} onRetry={home.refresh} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** Clear of the water. */
  page: { flexGrow: 1, paddingBottom: 40 },
  top: { paddingTop: 16 },
});
