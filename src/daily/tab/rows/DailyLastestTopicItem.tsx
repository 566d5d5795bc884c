import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScheduledTopic } from '@/core/model/topicRecords';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { I18Text, ImageSharedElement, PillButton, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { openScheduledTopic, pictureOf } from '../../openTopic';
import { shade } from './shade';

interface DailyLastestTopicItemProps {
  item: ScheduledTopic;
  width: number;
}

/** A topic of today on a large picture. */
export const DailyLastestTopicItem = memo(function DailyLastestTopicItem({ item, width }: DailyLastestTopicItemProps) {
  const open = () => {
    void TrackingService.marketing(TrackingEvents.Engage_dailytopic_click);
    openScheduledTopic(item);
  };
  return (
    <Touch role="group" onPress={open} style={[styles.card, { width, height: width }]}>
      <ImageSharedElement source={{ uri: pictureOf(item, 512) }} style={StyleSheet.absoluteFill} />
      <View style={styles.foot}>
        <I18Text text={item.title} size="md" weight="bold" color={COLOR.white} numberOfLines={3} />
        <PillButton tx="teachers.details" look="filled" onPress={open} />
      </View>
    </Touch>
  );
});

const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', borderRadius: 16, overflow: 'hidden' },
  foot: { alignItems: 'flex-start', gap: 12, padding: 16, paddingTop: 64, backgroundImage: shade(180, 0, 35) },
});
