/*
 * Shows a topic as a card: picture, level, title, badges and, at the bottom, the steps that can be
 * taken. It accepts topics from a list as well as scheduled ones, and settles their differing
 * fields first, so that the markup needs no second version. The card and its title open the same
 * detail screen, while homework and the topic's buttons are left to their own components. `memo`
 * skips a redraw as long as the parent passes the same `item` object and flag.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { QuizStatus } from '@/core/model/enums';
import type { ScheduledTopic, TopicItem } from '@/core/model/topicRecords';
import { useAppLevel } from '@/core/store/accessors';
import { HomeworkButton, OutlineLabel, pictureOf, placeOf, scheduledPlaceOf, TopicButtonComponent } from '@/daily';
import { $router } from '@/shell/router';
import { I18Text, ImageSharedElement, Touch } from '@/ui';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR, INK, paint } from '@/ui/theme';

interface TopicGlobalItemProps {
  item: TopicItem | ScheduledTopic;
  /** The walkthrough ends at its "Join". */
  isTutorial?: boolean;
}

/** A topic of the home with all that can be done with it. */
export const TopicGlobalItem = memo(function TopicGlobalItem({ item, isTutorial = false }: TopicGlobalItemProps) {
  // Several fields come in pairs: `topic_id` goes before `id`, `title` before `topic_title`,
  // `topic_level` before `level`. They are joined with `||`, so an empty title or an id of 0 also
  // gives way to the other one.
  const { topic_id, id, title, topic_title, topic_level, level, is_studied, quiz_info: quiz, buttons } = item;
  // A quiz without an id is no homework: its button is left out and the other buttons stay on the
  // first line.
  const hasHomework = Boolean(quiz?.quiz_id);
  const levelName = useAppLevel(topic_level || level)?.name;
  // `in` tells the two types apart. The value is checked as well: a topic that has the field but
  // no schedule in it is placed like an unscheduled one.
  const requestParams = 'schedule_id' in item && item.schedule_id ? scheduledPlaceOf(item) : placeOf(item);
  const picture = pictureOf(item, 512);
  // On a phone held sideways, room for the title remains.
  const maxHeight = useScreenSize().height * 0.4;
  // The detail screen gets the topic and the very picture address used here, not just the id.
  const open = () =>
    $router.push('TopicDetailScreen', {
      id: topic_id || id,
      type: 'daily',
      topic: item,
      button: buttons,
      requestParams,
      preloadTopicImage: picture,
    });
  return (
    <Touch role="group" aria-label={title || topic_title} onPress={open} style={styles.card}>
      <ImageSharedElement source={{ uri: picture }} style={[styles.picture, { maxHeight }]} />
      <View style={styles.texts}>
        <I18Text text={levelName === 'N/A' ? 'Test Your Level' : levelName} size="xs" color={INK.gray} />
        <Touch role="link" onPress={open}>
          <I18Text text={title || topic_title} size={19} weight="medium" numberOfLines={2} />
        </Touch>
        {/* As high without them: cards side by side stay in line. */}
        <View style={styles.badges}>
          {is_studied && <I18Text text="Studied" size="xs" weight="medium" style={styles.studied} />}
          {quiz?.quiz_status === QuizStatus.NOT_STARTED && <I18Text tx="quiz.doneQuiz" size="xs" color={INK.red} />}
        </View>
        <View style={styles.steps}>
          <OutlineLabel size={hasHomework ? 14 : 16} color={COLOR.gray[900]} />
          {quiz && hasHomework && <HomeworkButton quiz={quiz} />}
          <View style={[styles.buttons, hasHomework && styles.ownLine]}>
            <TopicButtonComponent
              buttons={buttons}
              topic={item}
              requestParams={requestParams}
              isCopilotComponent={isTutorial}
            />
          </View>
        </View>
      </View>
    </Touch>
  );
});

/**
 * In a window 360 high, `maxHeight` holds the picture to 144, whatever 16 / 9 would give. Its
 * corners have a radius of 15: the card's 16 less the border of 1. `marginTop: 'auto'` pushes the
 * steps to the bottom, however short the title is.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderWidth: 1, borderColor: COLOR.gray[200], borderRadius: 16, backgroundColor: COLOR.white },
  picture: { aspectRatio: 16 / 9, borderTopStartRadius: 15, borderTopEndRadius: 15 },
  texts: { flex: 1, gap: 6, padding: 12 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, minHeight: 22 },
  studied: {
    ...paint(COLOR.green[200]),
    borderRadius: 11,
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: 'hidden',
  },
  steps: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 'auto' },
  buttons: { flex: 1, flexDirection: 'row' },
  /** Beside the homework there is no room for them. The first one's icon stands below that of the outline. */
  ownLine: { flexBasis: '100%', marginStart: -18 },
});
