import { StyleSheet, View } from 'react-native';

import { $router } from '@/shell/router';
import { I18Text, Icon, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { roadmaps } from '../main/useRoadmapMain';

/** The test is a lesson with any teacher who is there now. The service says for which course it counts. */
function join() {
  const { currentRoadmap } = roadmaps.state.get();
  const { topic, topic_id, topic_hashtag_id, hashtag_id, roadmap_id } = currentRoadmap?.skip_level_info ?? {};
  if (!currentRoadmap || !topic) return;
  $router.push('SelectMod', {
    topic,
    topicId: topic_id,
    topicHashtagID: topic_hashtag_id,
    hashtagID: hashtag_id,
    fromRoadmap: { ...currentRoadmap, roadmap_id },
    isTomorrow: false,
  });
}

/** After the last lesson of a course: a test that spares the learner the rest of the level. */
export const RSkipLevelView = () => (
  <View style={styles.place}>
    <View style={styles.card}>
      <Icon icon="tavoName" style={styles.name} containerStyle={styles.picture} />
      <View style={styles.offer}>
        <I18Text tx="roadmap.testToNextLevel" weight="medium" />
        <MainButton tx="roadmap.testexam" onPress={join} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { paddingHorizontal: SPACE.page },
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: SPACE.card,
    borderRadius: 16,
    backgroundColor: COLOR.background[100],
  },
  picture: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  name: { width: '100%', maxWidth: 112, height: 112 },
  offer: { flex: 3, gap: 12, paddingVertical: 18 },
});
