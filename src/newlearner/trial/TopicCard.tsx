import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TopicItem } from '@/core/model/topicRecords';
import { useIsTrialVietNamUser } from '@/core/store/segments';
import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { toImageURI } from '@/core/toImageURI';
import { $router } from '@/shell/router';
import { TrackingService } from '@/shell/tracking';
import { I18Text, ImageSharedElement, PillButton, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

const pictureOf = ({ topic_thumb, topic_image }: TopicItem, width: number): string =>
  topic_thumb ? toImageURI(topic_thumb, width) : topic_image;

/** A topic for the first lesson: to be chosen here, or on its page. */
export const TopicCard = memo(function TopicCard({ topic }: { topic: TopicItem }) {
  const { setStep, setTopicSelected } = useSetUpTrialLesson();
  const isGlobal = !useIsTrialVietNamUser();
  // On a phone held sideways, room for the title remains.
  const maxHeight = useScreenSize().height * 0.4;
  const choose = () => {
    setTopicSelected(topic);
    setStep(SetUpLessonStep.StepTwo);
  };
  const open = () => {
    void TrackingService.logMKT('Click_Topic_Test', isGlobal);
    $router.push('TopicDetailScreen', {
      id: topic.topic_id,
      type: 'booking',
      button: [],
      requestParams: {},
      isTrialLesson: true,
      handlerSelectTopic: choose,
      preloadTopicImage: pictureOf(topic, 512),
    });
  };
  return (
    <Touch role="group" aria-label={topic.topic_title} onPress={open} style={styles.card}>
      <ImageSharedElement source={{ uri: pictureOf(topic, 256) }} style={[styles.picture, { maxHeight }]} />
      <View style={styles.foot}>
        <Touch role="link" onPress={open} style={styles.title}>
          <I18Text text={topic.topic_title} weight="medium" numberOfLines={2} />
        </Touch>
        <PillButton
          tx={isGlobal ? 'registerInfo.buttonTrial' : 'courses.choose'}
          subject={topic.topic_title}
          onPress={choose}
        />
      </View>
    </Touch>
  );
});

const styles = StyleSheet.create({
  card: { margin: SPACE.gridCell, borderRadius: 16, backgroundColor: COLOR.white, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 2, backgroundColor: COLOR.gray[100] },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    padding: 12,
  },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
});
