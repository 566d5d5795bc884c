import type { ReactElement } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useChild } from '@/core/store/accessors';
import { ChasingDots, FailureView } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

import { home, useHome } from '../data/useHome';
import { ListLevelRoadmapView } from '../road/ListLevelRoadmapView';
import { RoadmapView } from '../road/RoadmapView';

/** The road of all levels: a list on a phone, drawn on a tablet. Whoever has still to be tested stands on none. */
export function LevelsPage({ header }: { header: ReactElement }) {
  const { levels, hasFailed } = useHome();
  const level = useChild()?.level ?? 0;
  const shown = level < 0 ? [] : levels;
  if (shown && !isTablet) return <ListLevelRoadmapView levels={shown} header={header} />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {header}
      {shown && <RoadmapView levels={shown} />}
      {!shown && (hasFailed ? <FailureView isQuiet onRetry={() => void home.refresh()} /> : <ChasingDots color={COLOR.gray[400]} />)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 16 },
});
