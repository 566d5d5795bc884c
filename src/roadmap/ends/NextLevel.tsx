import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppLevel } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { I18Text, Icon, PillButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, paint } from '@/ui/theme';

import { ComingSoon } from '../levels/ComingSoon';
import { Objectives } from '../levels/Objectives';
import { RoadmapLevelImageView } from '../levels/RoadmapLevelImageView';
import { roadmaps, useRoadmapMain } from '../main/useRoadmapMain';

/** After the last lesson of a course: the level that follows, and the way there. */
export function NextLevel() {
  const { currentRoadmap } = useRoadmapMain();
  // Where the button leads doesn't change under the learner's finger when the course is loaded anew.
  const [course, setCourse] = useState(currentRoadmap);
  if (currentRoadmap && currentRoadmap.id !== course?.id) setCourse(currentRoadmap);
  const next = course?.next_roadmap;
  const isKnown = useAppLevel(next?.level) !== undefined;
  const { isBusy, run: view } = useTask(roadmaps.follow);
  if (!next || !isKnown) return null;
  const { roadmap_id, name, objectives } = next;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Icon icon="lock" />
        <View style={styles.next}>
          <I18Text tx="roadmap.next" size="xs" weight="medium" color={BAND.color} />
        </View>
      </View>
      <View style={styles.row}>
        <Icon icon="cloud1" />
        <RoadmapLevelImageView level={next} grayscaleAmount={0} useStaticImage style={styles.picture} />
        <Icon icon="cloud2" />
      </View>
      <I18Text text={name} role="heading" size="lg" weight="bold" align="center" />
      <Objectives tx="common.target" icon="icaccept" objectives={objectives} />
      {roadmap_id ? (
        <PillButton tx="roadmap.viewRoadmap" isLoading={isBusy} onPress={() => void view(roadmap_id)} />
      ) : (
        <ComingSoon />
      )}
    </View>
  );
}

const BAND = paint(COLOR.background[300]);

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: SPACE.blocks,
    paddingHorizontal: SPACE.page,
    paddingTop: 8,
    paddingBottom: 40,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  next: { paddingHorizontal: 16, paddingVertical: 6, borderRadius: 16, backgroundColor: BAND.backgroundColor },
  picture: { width: 150, height: 150, marginTop: 0 },
});
