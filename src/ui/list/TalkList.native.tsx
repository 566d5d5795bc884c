import { useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';

import { PRESS_AT_ONCE } from '../keyboard/contexts';
import { column } from '../layout/column';
import { FOLLOWS_WITHIN, OLDEST_WITHIN, type TalkListProps } from './types';

const GOES_ON_AFTER_MS = 150;

/** A conversation: it starts at its newest row, at the lower end, and goes back in time upwards. */
export function TalkList<Row>({ ref, data, renderItem, keyExtractor, header, onOldest, onAway }: TalkListProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(ref, () => ({
    scrollToNewest: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
    scrollToRow: (index) => list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 }),
  }));
  /** A row that was never drawn has no known place: the list comes near first. */
  const approach: FlatListProps<Row>['onScrollToIndexFailed'] = ({ index, averageItemLength }) => {
    list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
    setTimeout(() => {
      if (index < data.length) list.current?.scrollToIndex({ index, animated: false, viewPosition: 0.5 });
    }, GOES_ON_AFTER_MS);
  };
  return (
    <FlatList
      ref={list}
      inverted
      data={data}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      ListFooterComponent={header ? <>{header}</> : undefined}
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: FOLLOWS_WITHIN }}
      initialNumToRender={40}
      maxToRenderPerBatch={20}
      {...PRESS_AT_ONCE}
      onEndReached={onOldest}
      onEndReachedThreshold={OLDEST_WITHIN}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) =>
        onAway?.(contentOffset.y > layoutMeasurement.height / 2)
      }
      scrollEventThrottle={16}
      onScrollToIndexFailed={approach}
      style={styles.list}
      contentContainerStyle={styles.talk}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  /** The whole width scrolls, but nobody likes to read lines that long. */
  talk: column,
});
