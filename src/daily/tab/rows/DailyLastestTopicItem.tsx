import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScheduledTopic } from '@/core/model/topicRecords';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { I18Text, ImageSharedElement, PillButton, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { openScheduledTopic, pictureOf } from '../../openTopic';
import { shade } from '../../shade';

/** A topic of today on a large picture. */
export const DailyLastestTopicItem = memo(function DailyLastestTopicItem({ item }: { item: ScheduledTopic }) {
  const open = () => {
    void TrackingService.marketing(TrackingEvents.Engage_dailytopic_click);
    openScheduledTopic(item);
  };
  return (
    <Touch role="group" aria-label={item.title} onPress={open} style={styles.card}>
      <ImageSharedElement source={{ uri: pictureOf(item, 512) }} style={StyleSheet.absoluteFill} />
      <View style={styles.foot}>
        <Touch role="link" onPress={open}>
          <I18Text text={item.title} size="md" weight="bold" color={COLOR.white} numberOfLines={3} />
        </Touch>
        <PillButton tx="teachers.details" subject={item.title} look="filled" onPress={open} />
      </View>
    </Touch>
  );
});

const styles = StyleSheet.create({
  card: { flex: 1, justifyContent: 'flex-end', borderRadius: 16, overflow: 'hidden' },
  foot: {
    alignItems: 'flex-start',
    gap: 12,
    padding: SPACE.card,
    paddingTop: 64,
    backgroundImage: shade(180, 0, 64, 'px'),
  },
});
