import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RoadmapCourse } from '@/core/model/roadmapRecords';
import { useTranslation } from '@/i18n';
import { I18Text, Image, ProgressBar, Touch } from '@/ui';
import { COLOR, INK, paint } from '@/ui/theme';

import { roadmaps } from '../main/useRoadmapMain';
import { CardFrame } from './CardFrame';
import type { CourseSection } from './sectionsOf';

const STEPS = {
  ongoing: { tx: 'courses.continue_study', fill: INK.blue },
  own: { tx: 'courses.choose', fill: COLOR.primary[500] },
  other: { tx: 'courses.view', fill: COLOR.white },
} as const;

/** What a press leads to. It is the whole card that takes it. */
function Step({ kind }: Pick<CourseSection, 'kind'>) {
  const { tx, fill } = STEPS[kind];
  const { backgroundColor, color } = paint(fill);
  const isOngoing = kind === 'ongoing';
  return (
    <View
      style={[styles.step, { backgroundColor }, isOngoing && styles.largeStep, kind === 'other' && styles.outlined]}
    >
      <I18Text tx={tx} size={isOngoing ? 'sm' : 'xs'} weight="medium" color={color} />
    </View>
  );
}

function Progress({ topic_current, topic_count }: RoadmapCourse) {
  const { t } = useTranslation();
  const [reached, all] = [topic_current ?? 0, topic_count || 1];
  const text = `${reached}/${all}`;
  return (
    <View style={styles.progress}>
      <View style={styles.bar}>
        <ProgressBar
          percent={100 * Math.min(reached / all, 1)}
          label={t('common.learning_progress')}
          text={text}
          color={COLOR.blue}
          style={styles.track}
        />
      </View>
      <View aria-hidden>
        <I18Text text={text} size="xs" weight="medium" color={COLOR.gray[700]} />
      </View>
    </View>
  );
}

interface CourseCardProps extends Pick<CourseSection, 'kind'> {
  course: RoadmapCourse;
}

/** A course in the list. A press opens it, and from then on it is the learner's choice. */
export const CourseCard = memo(function CourseCard({ course, kind }: CourseCardProps) {
  const navigation = useNavigation();
  const { title, image, topic_count } = course;
  const isOngoing = kind === 'ongoing';
  const open = () => {
    roadmaps.choose(course);
    navigation.navigate('RoadmapDetail');
  };
  return (
    <Touch role="button" onPress={open} style={styles.card}>
      <CardFrame
        picture={<Image source={image} style={StyleSheet.absoluteFill} />}
        button={<Step kind={kind} />}
        isLarge={isOngoing}
      >
        <I18Text text={title} size={isOngoing ? 'lg' : undefined} weight="medium" numberOfLines={3} />
        {isOngoing ? (
          <Progress {...course} />
        ) : (
          topic_count !== undefined && (
            <I18Text tx="book.lesson" txOptions={{ count: topic_count }} size="xs" color={COLOR.gray[700]} />
          )
        )}
      </CardFrame>
    </Touch>
  );
});

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: 16 },
  step: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 36,
    minWidth: 72,
    paddingHorizontal: 16,
    borderRadius: 18,
  },
  largeStep: { minHeight: 44, paddingHorizontal: 24, borderRadius: 22 },
  outlined: { borderWidth: 1, borderColor: COLOR.gray[300] },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { flex: 1 },
  track: { height: 10, borderRadius: 5, backgroundColor: COLOR.gray[200] },
});
