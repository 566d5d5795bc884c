import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { Fragment, useCallback, useContext, useEffect, useImperativeHandle, useRef } from 'react';

import { Guard } from '../guard';
import { MayScroll, PRESS_AT_ONCE, SheetScroller } from '../keyboard/contexts';
import { KeyboardScrollView } from '../keyboard/KeyboardScrollView';
import { type LongListProps, type LongListRef, SEEN } from './types';
import { useSeenRows } from './useSeenRows';

/** However fast the finger was. */
const ONE_BY_ONE = { disableIntervalMomentum: true, decelerationRate: 'fast' } as const;

/** For any list of rows that can grow long: it draws only those near the visible part. */
export function LongList<Row>({
  ref,
  renderItem,
  keyExtractor,
  hasPlainRows = false,
  onRowsSeen,
  ...list
}: LongListProps<Row>) {
  const flash = useRef<FlashListRef<Row>>(null);
  const mayScroll = useContext(MayScroll);
  const isDrawn = useRef(false);
  const goal = useRef<Parameters<LongListRef['scrollToIndex']>[0]>(undefined);
  const go = () => {
    if (!isDrawn.current || !mayScroll || !goal.current) return;
    void flash.current?.scrollToIndex(goal.current);
    goal.current = undefined;
  };
  useImperativeHandle(ref, () => ({
    scrollToOffset: (to) => flash.current?.scrollToOffset(to),
    scrollToIndex(to) {
      goal.current = to;
      go();
    },
  }));
  // Whoever asked before it could be done.
  useEffect(go);
  const isInSheet = useContext(SheetScroller) !== undefined;
  // Views are used again for other rows. A key of its own keeps a row's state from turning up in another one.
  const cell = useCallback(
    ({ item, index }: { item: Row; index: number }) => {
      const content = <Guard of={item}>{renderItem({ item, index })}</Guard>;
      return hasPlainRows ? content : <Fragment key={keyExtractor(item, index)}>{content}</Fragment>;
    },
    [renderItem, keyExtractor, hasPlainRows],
  );
  return (
    <FlashList
      {...PRESS_AT_ONCE}
      {...list}
      ref={flash}
      onLoad={() => {
        isDrawn.current = true;
        go();
      }}
      renderItem={cell}
      keyExtractor={keyExtractor}
      viewabilityConfig={SEEN}
      onViewableItemsChanged={useSeenRows(onRowsSeen)}
      showsHorizontalScrollIndicator={false}
      {...(list.snapToInterval && ONE_BY_ONE)}
      renderScrollComponent={isInSheet && !list.horizontal ? KeyboardScrollView : undefined}
      // A horizontal list inside a pager keeps its swipes.
      nestedScrollEnabled
    />
  );
}
