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
  const Levels = isTablet ? RoadmapView : ListLevelRoadmapView;
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <ScreenBGView />
      <View style={[styles.bar, isTablet && styles.beside]}>
        <Icon icon="backButton" accessibilityLabel={t('common.back')} onPress={close} />
      </View>
      <Levels levels={levels} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 8 },
  /** The road has its first and last station at the side, and leaves the corner free. */
  beside: { zIndex: 1, marginBottom: -56 },
});
