import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useChild } from '@/core/store/accessors';
import { ChasingDots, FailureView } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import { home, useHome } from '../data/useHome';
import { ListLevelRoadmapView } from '../road/ListLevelRoadmapView';
import { RoadmapView } from '../road/RoadmapView';

/** Up to this width, in heights of the screen, the whole road is in view. */
const WHOLE = 1.35;

/** The road of all levels: a list on a phone, drawn on a tablet. Whoever has still to be tested stands on none. */
export function LevelsPage({ header }: { header: ReactElement }) {
  const { levels, hasFailed } = useHome();
  const { height } = useScreenSize();
  const level = useChild()?.level ?? 0;
  const shown = level < 0 ? [] : levels;
  if (shown && !isTablet) {
    return <ListLevelRoadmapView levels={shown} header={<View style={styles.top}>{header}</View>} />;
  }
  const coming = hasFailed ? (
    <FailureView isQuiet onRetry={() => void home.refresh()} />
  ) : (
    <ChasingDots color={COLOR.gray[400]} />
  );
  return (
    <ScrollView contentContainerStyle={[styles.page, styles.top]}>
      {header}
      {shown ? (
        <View style={[styles.road, { maxWidth: height * WHOLE }]}>
          <RoadmapView levels={shown} />
        </View>
      ) : (
        coming
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  top: { paddingTop: 16 },
  road: { width: '100%', alignSelf: 'center' },
});
