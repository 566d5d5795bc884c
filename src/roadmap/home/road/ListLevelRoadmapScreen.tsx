import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { Icon, Screen, ScreenBGView } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

import { useLevels } from '../../levels/useLevels';
import { ListLevelRoadmapView } from './ListLevelRoadmapView';
import { RoadmapView } from './RoadmapView';

/** All levels, whatever the learner's own. */
export default function ListLevelRoadmapScreen() {
  const { t } = useTranslation();
  const close = useClosePage();
  const levels = useLevels();
  const back = (
    <View style={[styles.bar, isTablet && styles.corner]}>
      <Icon icon="backButton" accessibilityLabel={t('common.back')} onPress={close} />
    </View>
  );
  if (!isTablet) {
    return (
      <Screen safeAreaEdges={['top']}>
        <ScreenBGView />
        {back}
        <ListLevelRoadmapView levels={levels} />
      </Screen>
    );
  }
  return (
    <Screen safeAreaEdges={['top']} preset="auto" contentContainerStyle={styles.page}>
      <ScreenBGView />
      <RoadmapView levels={levels} />
      {back}
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 8 },
  /** The road leaves it free. */
  corner: { position: 'absolute', top: 0, start: 0 },
  /** Clear of the water. */
  page: { flexGrow: 1, justifyContent: 'center', paddingBottom: 60 },
});
