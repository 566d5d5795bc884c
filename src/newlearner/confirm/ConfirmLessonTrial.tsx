import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import type { TrialRegistration } from '@/core/model/topicRecords';
import { useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { toImageURI } from '@/core/toImageURI';
import { $router } from '@/shell/router';
import { openSupport } from '@/shell/support';
import { TrackingService } from '@/shell/tracking';
import { Divider, I18Text, MainButton, PillButton, useReadInFront } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { INK } from '@/ui/theme';

import { LessonCard } from '../booked/LessonCard';
import { LessonFact } from '../booked/LessonFact';
import { TeacherName } from '../booked/TeacherName';
import { TopicPicture } from '../booked/TopicPicture';
import { trialStage } from './trialStage';

interface ConfirmLessonTrialProps {
  /** Without it the card shows what has just been chosen. */
  topic_registration_info?: TrialRegistration;
  userPlanId?: Id;
}

function openChosenTopic(topic: Pick<TrialRegistration, 'topic_id' | 'hash_tag_id'>): void {
  const { topic_id: id, hash_tag_id } = topic;
  $router.push('TopicDetailScreen', {
    id,
    type: 'roadmap',
    button: [],
    requestParams: { topicId: id, hashtagId: hash_tag_id, topicHashtagID: hash_tag_id },
  });
}

const chooseTeacher = (info: TrialRegistration | undefined, userPlanId?: Id): void =>
  $router.push('SelectMod', {
    topicId: info?.topic_id,
    hashtagID: info?.hash_tag_id,
    topicHashtagID: info?.topic_hashtag_id,
    isTomorrow: false,
    isTrialLesson: true,
    userPlanId,
  });

/** The lesson that a newcomer from Vietnam has chosen, and what has become of it. */
export function ConfirmLessonTrial({ topic_registration_info: info, userPlanId }: ConfirmLessonTrialProps) {
  const { isTrialLesson, topicSelected, teacherSelected } = useSetUpTrialLesson();
  const head = useReadInFront(isTrialLesson);
  const { isCallDue, canStart } = trialStage(info?.status);
  useEffect(() => void TrackingService.logMKT('testclass_user_confirm', false), []);

  const topic = info ?? topicSelected;
  const open = topic && (() => openChosenTopic(topic));
  const image = info?.thumb || topicSelected?.topic_thumb || topicSelected?.topic_image || '';
  const picture = <TopicPicture uri={toImageURI(image, 512)} />;
  return (
    <View style={styles.page}>
      {isCallDue && (
        <View ref={head} accessible style={styles.head}>
          <I18Text tx="common.confirm" role="heading" size="lg" weight="bold" align="center" />
          <I18Text tx="global.tavo_want_to_call_you" align="center" color={INK.link} style={styles.promise} />
        </View>
      )}
      <LessonCard picture={isTablet && picture} onPress={open}>
        <LessonFact icon="file" tx="home.learnByTopic" isStacked={isTablet} onPress={open}>
          <View style={styles.topic}>
            {!isTablet && picture}
            <I18Text text={topic?.topic_title} weight="medium" />
          </View>
        </LessonFact>
        {canStart ? (
          <MainButton tx="common.joinNow" onPress={() => chooseTeacher(info, userPlanId)} />
        ) : (
          <>
            <Divider />
            <LessonFact icon="user" tx="common.teacher" isStacked={isTablet}>
              <TeacherName
                name={info?.moderator_name || teacherSelected?.name}
                avatar={info?.moderator_avatar || teacherSelected?.avatar}
                size={isTablet ? 48 : 32}
              />
            </LessonFact>
          </>
        )}
      </LessonCard>
      {!canStart && (
        <PillButton
          tx="profile.purchasehistory.chat_with_tavo"
          look="filled"
          onPress={() => openSupport()}
          style={styles.chat}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: SPACE.page },
  head: { alignSelf: 'center', maxWidth: 560, gap: 8 },
  promise: { fontStyle: 'italic' },
  topic: { gap: 8 },
  chat: { alignSelf: 'center', minHeight: 44, paddingHorizontal: 12, borderRadius: 22 },
});
