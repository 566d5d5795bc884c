import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConfirmLessonModal, type LessonQuestion } from '@/booking';
import { useAppLevel, useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { type BottomSheetRef, Collapse, Icon, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

import { useDaily } from '../feed';
import { LevelBar } from './LevelBar';
import { ProgressPanel } from './ProgressPanel';
import { levelName, progressOf } from './progressRules';

/** Before a test is booked that is booked already. */
const BOOK_AGAIN: LessonQuestion = {
  title: 'common.action_reschedule_title',
  message: 'common.action_restudied_mes',
  yes: 'common.continuebtn',
};

/** How far the learner has come in the level, and the way to the test for the next one. */
export function DailyProgress() {
  const { t } = useTranslation();
  const { dailyUIBlock, isFetching } = useDaily();
  const config = dailyUIBlock.find(({ type }) => type === 'progress')?.progress_config;
  const test = dailyUIBlock.find(({ type }) => type === 'skip_level')?.skip_level_config;
  const progress = progressOf(config, test !== undefined);
  const level = levelName(useAppLevel(useUserInfo()?.level));
  const nextLevel = levelName(useAppLevel(progress.hasNextLevel ? config?.next_big_level : undefined));
  const [isOpen, setOpen] = useState(false);
  const confirm = useRef<BottomSheetRef>(null);

  const isFocused = useIsFocused();
  const mustBeSeen = progress.isForced && isFocused && !isFetching;
  useEffect(() => {
    if (mustBeSeen) setOpen(true);
  }, [mustBeSeen]);

  const chooseTeacher = () => {
    $router.push('SelectMod', {
      topicId: test?.topic_id ?? '',
      topicHashtagID: test?.topic_hashtag_id,
      hashtagID: test?.hashtag_id,
    });
  };
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <LevelBar progress={progress} level={level} nextLevel={nextLevel} isLoading={isFetching} />
        <View style={styles.line} />
        <Touch
          role="button"
          aria-label={t('courses.yourlevel')}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={styles.toggle}
        >
          <Icon icon={isOpen ? 'chevronup' : 'chevrondown'} size={20} />
        </Touch>
      </View>
      <Collapse isOpen={isOpen}>
        <ProgressPanel
          progress={progress}
          alert={config?.text_alert ?? ''}
          isLoading={isFetching}
          onLater={() => setOpen(false)}
          onTest={() => (test?.already_booked ? confirm.current?.present() : chooseTeacher())}
        />
      </Collapse>
      <ConfirmLessonModal ref={confirm} question={BOOK_AGAIN} onConfirm={chooseTeacher} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: SPACE.page,
    marginBottom: DAILY_SCREEN_GAP,
    borderRadius: 16,
    backgroundColor: COLOR.background[500],
  },
  top: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingStart: SPACE.card },
  line: { width: 1, height: 28, marginStart: 16, backgroundColor: COLOR.border },
  toggle: {
    width: 44,
    height: 44,
    marginHorizontal: 4,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
