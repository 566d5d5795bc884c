import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { RoadmapTopicPopover } from '../actions/RoadmapTopicPopover';
import type { TopicRow } from '../detail/rowsOf';
import { CurrentTopicItem } from './CurrentTopicItem';
import { DoneTopicItem } from './DoneTopicItem';
import { NextTopicItem } from './NextTopicItem';

const ITEMS = { done: DoneTopicItem, current: CurrentTopicItem, next: NextTopicItem };

/** A topic of a course; a press on it shows what can be done. A reload makes new rows, but seldom new topics. */
export const TopicCard = memo(
  function TopicCard({ row }: { row: TopicRow }) {
    const Item = ITEMS[row.status];
    const isCurrent = row.status === 'current';
    return (
      <View style={[styles.place, isCurrent && styles.current]}>
        <RoadmapTopicPopover row={row}>
          <View style={styles.card}>
            <Item row={row} />
          </View>
        </RoadmapTopicPopover>
      </View>
    );
  },
  (before, after) => shallowEqual(before.row, after.row),
);

const styles = StyleSheet.create({
  place: { paddingHorizontal: SPACE.page },
  /** Room for the bubble above it. */
  current: { paddingTop: 32 },
  card: { gap: 12, borderRadius: 16, padding: SPACE.card, backgroundColor: COLOR.white },
});
