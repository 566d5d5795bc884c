import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { QuizStatus } from '@/core/model/enums';
import type { TopicItem } from '@/core/model/topicRecords';
import { I18Text, ImageSharedElement, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK, paint } from '@/ui/theme';

import { OutlineLabel } from '../buttons/OutlineLabel';
import { TopicButtonComponent } from '../buttons/TopicButtonComponent';
import { openTopic, pictureOf, placeOf } from '../openTopic';
import { HomeworkButton } from './HomeworkButton';

/** One topic of a hashtag, and what the learner can do with it. */
export const TopicView = memo(function TopicView({ topic }: { topic: TopicItem }) {
  const { topic_title, is_studied, dropdown_buttons, quiz_info } = topic;
  const hasHomework = quiz_info?.quiz_status === QuizStatus.NOT_STARTED;
  const open = () => openTopic(topic);
  return (
    <Touch role="group" aria-label={topic_title} onPress={open} style={styles.cell}>
      <ImageSharedElement source={{ uri: pictureOf(topic, 512) }} style={styles.picture} />
      <View style={styles.texts}>
        {is_studied && <I18Text tx="book.studied" size="xxs" weight="medium" style={styles.studied} />}
        <Touch role="link" onPress={open}>
          <I18Text text={topic_title} weight="medium" numberOfLines={3} style={styles.title} />
        </Touch>
        <OutlineLabel size={14} />
        {hasHomework && <I18Text tx="classHistory.homeworkNotDone" size="xs" color={INK.red} />}
      </View>
      <View style={styles.buttons}>
        <TopicButtonComponent type="hashtag" topic={topic} buttons={dropdown_buttons} requestParams={placeOf(topic)} />
        {hasHomework && <HomeworkButton quiz={quiz_info} />}
      </View>
    </Touch>
  );
});

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    padding: SPACE.page,
    borderBottomWidth: 1,
    borderBottomColor: COLOR.gray[200],
  },
  picture: { width: 84, height: 84, borderRadius: 12 },
  /** As wide as a long word: where that is too much beside the others, they stand one below the other. */
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 76, gap: 6 },
  title: { lineHeight: 20 },
  studied: {
    ...paint(COLOR.green[200]),
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
  },
  buttons: { alignItems: 'flex-end', gap: 8, marginStart: 'auto' },
});
