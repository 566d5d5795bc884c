import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useJoin } from '@/booking';
import type { RegisteredTopic, TrialRegistration } from '@/core/model/topicRecords';
import { useIsGlobalUser } from '@/core/store/segments';
import { toImageURI } from '@/core/toImageURI';
import { $router } from '@/shell/router';
import { TrackingService } from '@/shell/tracking';
import { Divider, I18Text, MainButton, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

import { Coming } from './Coming';
import { CountDown } from './CountDown';
import { formattedTime } from './formattedTime';
import { LessonCard } from './LessonCard';
import { LessonFact } from './LessonFact';
import { TeacherName } from './TeacherName';
import { TopicPicture } from './TopicPicture';

const AVATAR = isTablet ? 48 : 32;

type BookedLesson = RegisteredTopic | TrialRegistration;

const pictureOf = ({ thumb, image }: BookedLesson): string => (thumb ? toImageURI(thumb, 512) : (image ?? ''));

function openTopicOfLesson(lesson: BookedLesson): void {
  // One that is still to be paid for has its topic only under the second name.
  const id = lesson.id || lesson.topic_id;
  $router.push('TopicDetailScreen', {
    id,
    type: 'booking',
    topic: lesson,
    button: lesson.dropdown_buttons ?? [],
    requestParams: { topicId: id, scheduleId: lesson.schedule_id },
    preloadTopicImage: pictureOf(lesson),
  });
}

/** A lesson that is booked, or will be once it is paid for. Without one it stands for a lesson that is on its way. */
export const BlockBookedView = memo(function BlockBookedView({ schedule }: { schedule?: BookedLesson }) {
  const isGlobal = useIsGlobalUser();
  const door = useJoin(schedule);
  useEffect(() => {
    if (!isGlobal) void TrackingService.logMKT('User_Testclass_sale_confirm', false);
  }, [isGlobal]);

  const picture = <TopicPicture uri={schedule && pictureOf(schedule)} />;
  const open = schedule && (() => openTopicOfLesson(schedule));
  const side = (
    <Touch role="group" onPress={open}>
      {picture}
    </Touch>
  );
  return (
    <LessonCard picture={isTablet && side}>
      <LessonFact icon="file" tx="home.learnByTopic" isStacked={isTablet} onPress={open}>
        <View style={styles.value}>
          {!isTablet && picture}
          {schedule ? (
            <I18Text text={schedule.title || schedule.topic_title} weight="medium" />
          ) : (
            <Coming height={20} />
          )}
        </View>
      </LessonFact>
      <Divider />
      <LessonFact icon="clocktime" tx="common.time" isStacked={isTablet}>
        {schedule?.start_at ? <Start at={schedule.start_at} /> : <Coming height={98} />}
      </LessonFact>
      <Divider />
      <LessonFact icon="user" tx="common.teacher" isStacked={isTablet}>
        {schedule ? (
          <TeacherName name={schedule.moderator_name} avatar={schedule.moderator_avatar} size={AVATAR} />
        ) : (
          <Coming height={AVATAR} />
        )}
      </LessonFact>
      {door && (
        <MainButton
          tx="global.joinClass"
          look={door.isOpen ? 'primary' : 'quiet'}
          isLoading={door.isBusy}
          onPress={door.join}
        />
      )}
    </LessonCard>
  );
});

const Start = ({ at }: { at: number }) => (
  <View style={styles.value}>
    <I18Text text={formattedTime(at)} weight="medium" />
    <CountDown expiredAt={at} />
  </View>
);

const styles = StyleSheet.create({
  value: { gap: 8 },
});
