/*
 * Shows the levels below a back button, as a drawn road on a tablet and as a list elsewhere. The
 * levels come from useLevels; as long as it gives none, MissingLevels takes their place.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { Icon, Screen, ScreenBGView } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

import { MissingLevels } from '../../levels/MissingLevels';
import { useLevels } from '../../levels/useLevels';
import { ListLevelRoadmapView } from './ListLevelRoadmapView';
import { RoadmapView } from './RoadmapView';

/**
 * Chosen once, when the module loads, so the component type stays the same from render to render
 * and the levels are not mounted anew.
 */
const Levels = isTablet ? RoadmapView : ListLevelRoadmapView;

/** All levels, whatever the learner's own. */
export default function ListLevelRoadmapScreen() {
  const { t } = useTranslation();
  const close = useClosePage();
  // Whatever comes with the levels goes on to MissingLevels unread, so the two have to agree on
  // those fields. An empty array still counts as levels.
  const { levels, ...missing } = useLevels();
  return (
    <Screen
      safeAreaEdges={['top']}
      preset={isTablet ? 'auto' : 'fixed'}
      contentContainerStyle={isTablet && styles.page}
    >
      <ScreenBGView />
      <View style={[styles.bar, isTablet && styles.corner]}>
        <Icon icon="backButton" accessibilityLabel={t('common.back')} onPress={close} />
      </View>
      {levels ? <Levels levels={levels} /> : <MissingLevels {...missing} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: SPACE.page, paddingVertical: 8 },
  /** The road leaves it free. */
  corner: { position: 'absolute', top: 0, start: 0, zIndex: 1 },
  /** Clear of the water. */
  page: { flexGrow: 1, paddingBottom: 40 },
});
