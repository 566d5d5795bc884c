import { memo, type ReactNode, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { FlatList, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { inRows } from '@/core/inRows';

import { Guard } from '../guard';
import { PRESS_AT_ONCE } from '../keyboard/contexts';
import { useMouseDrag } from '../scroll/useMouseDrag';
import { ListEnd } from './ListEnd';
import { passFocusOn } from './passFocusOn';
import './rowsWhileBusy';
import { type LongListProps, type LongListRef, SEEN } from './types';
import { useKeptHeights } from './useKeptHeights';
import { useSeenRows } from './useSeenRows';

/** Few rows at a time, often, and not far ahead: however fast the list is scrolled, no frame waits for them. */
const PACE = { maxToRenderPerBatch: 4, updateCellsBatchingPeriod: 16, windowSize: 7 } as const;

const GOES_ON_AFTER_MS = 50;
const TRIES_FOR_MS = 2000;

type ScrollTarget = Parameters<LongListRef['scrollToIndex']>[0];

interface CellProps {
  item: unknown;
  index: number;
  draw: (row: { item: never; index: number }) => ReactNode;
  /** Whatever else the rows depend on. */
  extraData: unknown;
}

/** While the list is scrolled, only the rows that come are drawn, also when they come as a new page. */
const Cell = memo(({ item, index, draw }: CellProps) => (
  <Guard of={item}>{draw({ item: item as never, index })}</Guard>
));

/** Under another page a row has no size. The list keeps the one that it had. */
const Room = ({ onLayout, ...row }: ViewProps) => (
  <View
    {...row}
    onLayout={(event) => {
      const { width, height } = event.nativeEvent.layout;
      if (width || height) onLayout?.(event);
    }}
  />
);

/** For any list of rows that can grow long: it draws only those near the visible part. */
export function LongList<Row>({
  ref,
  data,
  renderItem,
  numColumns = 1,
  onEndReached,
  onEndReachedThreshold = 0.5,
  onRowsSeen,
  snapToInterval,
  rowHeight: length,
  ...list
}: LongListProps<Row>) {
  const flat = useRef<FlatList<Row>>(null);
  useMouseDrag(flat, list.horizontal === true);
  const goal = useRef<{ to: ScrollTarget; until: number }>(undefined);
  const go = () => {
    if (!goal.current) return;
    const { to, until } = goal.current;
    if (to.index in data && Date.now() < until) flat.current?.scrollToIndex(to);
  };
  useImperativeHandle(ref, () => ({
    scrollToOffset: (to) => flat.current?.scrollToOffset(to),
    scrollToIndex(to) {
      goal.current = { to, until: Date.now() + TRIES_FOR_MS };
      go();
    },
  }));
  /** Rows that were never drawn have no known place: the list comes nearer until the row has one. */
  const approach = ({ index, averageItemLength }: { index: number; averageItemLength: number }) => {
    flat.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
    setTimeout(go, GOES_ON_AFTER_MS);
  };

  useKeptHeights(flat.current, data, () => inRows(data, numColumns).map((row) => row.map(list.keyExtractor).join(':')));

  const passOn = passFocusOn(flat.current?.getScrollableNode() as HTMLElement | undefined);
  useLayoutEffect(() => passOn());

  /** A page that opens while the list still moves has it believe that it stands at its start. */
  const lookAgain = () => {
    const node = flat.current?.getScrollableNode() as HTMLElement | undefined;
    if (node?.scrollTop || node?.scrollLeft) node.dispatchEvent(new Event('scroll'));
  };

  const cell = ({ item, index }: { item: Row; index: number }) => {
    const drawn = <Cell item={item} index={index} draw={renderItem} extraData={list.extraData} />;
    const content = snapToInterval ? <View style={styles.stop}>{drawn}</View> : drawn;
    const isLast = index === data.length - 1;
    return (
      <>
        {numColumns > 1 ? <View style={{ width: `${100 / numColumns}%` }}>{content}</View> : content}
        {isLast && onEndReached && (
          <ListEnd
            rows={data}
            list={() => flat.current?.getScrollableNode()}
            distance={onEndReachedThreshold}
            onNear={onEndReached}
          />
        )}
      </>
    );
  };
  return (
    <FlatList
      {...PACE}
      {...PRESS_AT_ONCE}
      {...list}
      key={numColumns}
      style={[list.style, list.horizontal && styles.strip, snapToInterval !== undefined && styles.stopping]}
      showsHorizontalScrollIndicator={false}
      ref={flat}
      data={data}
      numColumns={numColumns}
      renderItem={cell}
      CellRendererComponent={Room}
      onLayout={lookAgain}
      viewabilityConfig={SEEN}
      onViewableItemsChanged={useSeenRows(onRowsSeen)}
      getItemLayout={length ? (_, index) => ({ length, offset: length * index, index }) : undefined}
      onScrollToIndexFailed={approach}
    />
  );
}

const styles = StyleSheet.create({
  /** At its end it doesn't turn the page on which it stands. */
  strip: { overscrollBehaviorX: 'contain' } as ViewStyle,
  stopping: { scrollSnapType: 'x mandatory' } as ViewStyle,
  stop: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});
