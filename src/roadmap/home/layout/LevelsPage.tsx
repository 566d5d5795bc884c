import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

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
  const [height, setHeight] = useState(0);
  const level = useChild()?.level ?? 0;
  const shown = level < 0 ? [] : levels;
  if (shown && !isTablet) {
    return <ListLevelRoadmapView levels={shown} header={<View style={styles.top}>{header}</View>} />;
  }
  const coming = hasFailed ? (
    <FailureView isQuiet onRetry={() => void home.refresh()} />
  ) : (
    <View style={styles.coming}>
      <ChasingDots color={COLOR.gray[400]} />
    </View>
  );
  return (
    <ScrollView
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      contentContainerStyle={[styles.page, styles.top]}
    >
      {header}
      {shown ? (
        <View style={styles.road}>
          <RoadmapView levels={shown} maxHeight={Math.max(LEAST, height - TOP - WATER)} />
        </View>
      ) : (
        coming
      )}
    </ScrollView>
  );
}

const TOP = 16;
/** At the foot of the page. The road stays clear of it, so that all its stars can be seen. */
const WATER = 44;
/** A lower road could not be read. */
const LEAST = 560;

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: WATER },
  top: { paddingTop: TOP },
  /** In the middle of what the header leaves. */
  road: { marginVertical: 'auto' },
  coming: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
