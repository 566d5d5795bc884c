import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import type { TopicItem } from '@/core/model/topicRecords';
import { isRTL } from '@/i18n';
import { usePopup } from '@/realtime';
import { $router } from '@/shell/router';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { I18Text, ImageSharedElement, PillButton, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { openTopic, pictureOf } from '../../openTopic';

interface DailyTopicItemProps {
  item: TopicItem;
  /** Its place in the row, from 0. */
  index: number;
  /** Shows that place as a rank. */
  showNumber?: boolean;
  /** Offers the quiz that the learner hasn't done yet. */
  showQuiz?: boolean;
}

/** A topic in a row of the Topics tab. */
export const DailyTopicItem = memo(function DailyTopicItem({
  item,
  index,
  showNumber = false,
  showQuiz = false,
}: DailyTopicItemProps) {
  const { topic_title, quiz_id, room_id = '' } = item;
  const { hidePopup } = usePopup();
  const startQuiz = (quizId: Id) => {
    // Its clock runs: popups wait until the learner is back.
    hidePopup(false);
    $router.push('Quiz', { quizId, roomId: room_id });
  };
  const open = () => {
    void TrackingService.marketing(TrackingEvents.Engage_dailytopic_click);
    openTopic(item);
  };
  return (
    <View style={styles.card}>
      <Touch role="button" onPress={open} style={styles.topic}>
        <View style={styles.picture}>
          <ImageSharedElement source={{ uri: pictureOf(item, 256) }} style={StyleSheet.absoluteFill} />
          {showNumber && (
            <View style={styles.corner}>
              <I18Text text={String(index + 1)} weight="bold" color={COLOR.white} style={styles.rank} />
            </View>
          )}
        </View>
        <I18Text text={topic_title} weight="medium" numberOfLines={showQuiz ? 2 : 3} style={styles.title} />
      </Touch>
      {showQuiz && quiz_id ? (
        <PillButton tx="daily.startQuiz" subject={topic_title} onPress={() => startQuiz(quiz_id)} style={styles.quiz} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { flex: 1, borderWidth: 1, borderColor: COLOR.gray[200], borderRadius: 16, backgroundColor: COLOR.white },
  topic: { flexGrow: 1, borderRadius: 16 },
  picture: { aspectRatio: 16 / 9, borderTopStartRadius: 15, borderTopEndRadius: 15, overflow: 'hidden' },
  /** No larger than the number needs it: a shade over half the picture makes it look burnt. */
  corner: {
    ...StyleSheet.absoluteFill,
    backgroundImage: `radial-gradient(circle at ${isRTL ? 0 : 100}% 100%, ${COLOR.dark}, ${COLOR.dark}D9 54px, ${COLOR.dark}00 55px)`,
  },
  rank: { position: 'absolute', end: 11, bottom: -2, fontSize: 36, lineHeight: 44 },
  title: { marginHorizontal: 12, marginTop: 8, marginBottom: 12 },
  quiz: { alignSelf: 'flex-start', marginStart: 12, marginBottom: 12 },
});
