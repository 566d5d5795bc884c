/*
 * Draws one scheduled topic and leads to its screen. The category decides two things apart from
 * each other: tomorrow changes how the topic is opened and what its buttons are told, diffLevel
 * changes the look from card to row. A press on the topic or on its title runs the same function,
 * which tracks the click and then opens the topic. The view is memoised on its props, so a changed
 * topic must come as a new object to be drawn.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScheduledTopic } from '@/core/model/topicRecords';
import { useAppLevel } from '@/core/store/accessors';
import { OutlineLabel } from '@/daily/buttons/OutlineLabel';
import { TopicButtonComponent } from '@/daily/buttons/TopicButtonComponent';
import { openScheduledTopic, pictureOf, scheduledPlaceOf } from '@/daily/openTopic';
import { $router } from '@/shell/router';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { I18Text, ImageSharedElement, PillButton, Touch } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import type { TopicCategory } from '../rowsOf';

interface DailyTopicViewProps {
  topic: ScheduledTopic;
  /**
   * Without a category the topic is a card and is not taken for tomorrow's, just as with today or
   * testLevel.
   */
  category?: TopicCategory;
}

/** A topic of today or tomorrow with all that can be done with it: a large card, or a row if it is of another level. */
export const DailyTopicView = memo(function DailyTopicView({ topic, category }: DailyTopicViewProps) {
  const { title, level, buttons, hash_tags } = topic;
  // While the level is not known the whole chain yields undefined, toUpperCase included, and
  // nothing throws.
  const levelName = useAppLevel(level)?.topic_name.toUpperCase();
  const isTomorrow = category === 'tomorrow';
  const isRow = category === 'diffLevel';
  const open = () => {
    // The tracking is not waited for, so it cannot hold up the opening.
    void TrackingService.marketing(TrackingEvents.Engage_dailytopic_click);
    openScheduledTopic(topic, isTomorrow);
  };
  // The outer surface is a group named by the title, because it holds controls of its own: the
  // title as a link, the topic's buttons and the hashtags. Hashtags are left out of a row, and out
  // of a card that has none, so no empty strip with a border remains.
  return (
    <Touch role="group" aria-label={title} onPress={open} style={isRow ? styles.row : styles.card}>
      <ImageSharedElement source={{ uri: pictureOf(topic, 512) }} style={isRow ? styles.square : styles.picture} />
      <View style={[styles.texts, !isRow && styles.inCard]}>
        <I18Text text={levelName} size="xxs" weight="medium" color={INK.orange} />
        <Touch role="link" onPress={open}>
          <I18Text text={title} weight="medium" numberOfLines={3} />
        </Touch>
        <View style={styles.steps}>
          <OutlineLabel size={14} />
          <TopicButtonComponent
            buttons={buttons}
            topic={topic}
            requestParams={scheduledPlaceOf(topic)}
            isTomorrow={isTomorrow}
          />
        </View>
      </View>
      {!isRow && hash_tags.length > 0 && (
        <View style={styles.hashtags}>
          {hash_tags.map(({ hash_tag_id: id, hash_tag_code: code }) => (
            <PillButton
              key={id}
              label={`#${code}`}
              look="quiet"
              onPress={() => $router.push('ListHashtagScreen', { id, code, hashtagCount: 0, image: '' })}
            />
          ))}
        </View>
      )}
    </Touch>
  );
});

/**
 * The picture's corners are 15 where the card's are 16, as they lie within a border of 1. Its
 * ratio gives a height of 150 at a width of 343. Both card and row have flex 1 to fill their place
 * in the grid.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderWidth: 1, borderColor: COLOR.gray[200], borderRadius: 16, backgroundColor: COLOR.white },
  row: {
    flex: 1,
    flexDirection: 'row',
    gap: 12,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: COLOR.gray[200],
  },
  picture: { aspectRatio: 343 / 150, borderTopStartRadius: 15, borderTopEndRadius: 15 },
  square: { width: '25%', aspectRatio: 1, alignSelf: 'flex-start', borderRadius: 12 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 6 },
  inCard: { padding: 12 },
  steps: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  hashtags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderColor: COLOR.gray[200],
  },
});
