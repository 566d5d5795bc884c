import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { LongList, type LongListProps } from '@/ui/list';

import { type CardSize, LoadingCards } from './LoadingCards';
import { RowTitle, type RowTitleProps } from './RowTitle';

interface CardRowProps<Card> extends Pick<LongListProps<Card>, 'data' | 'keyExtractor' | 'renderItem'> {
  title: RowTitleProps;
  /** Whoever needs more room than this makes the whole row higher. */
  size: CardSize;
  /** One card at a time. */
  isPaged?: boolean;
  isLoading?: boolean;
  /** Between the title and the cards. */
  children?: ReactNode;
}

/** Cards side by side under a title. */
export function CardRow<Card>({ title, size, isPaged, isLoading, children, renderItem, ...list }: CardRowProps<Card>) {
  const { width, height, gap = SPACE.cards } = size;
  const cell = (row: { item: Card; index: number }) => (
    <View style={{ width: gap + width, minHeight: height, paddingStart: gap }}>{renderItem(row)}</View>
  );
  return (
    <View style={styles.block}>
      <RowTitle {...title} />
      {children}
      {isLoading ? (
        <LoadingCards {...size} />
      ) : (
        <LongList
          {...list}
          horizontal
          renderItem={cell}
          snapToInterval={isPaged ? gap + width : undefined}
          contentContainerStyle={[styles.row, { paddingStart: SPACE.page - gap }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginBottom: DAILY_SCREEN_GAP - 4 },
  // Else the list would cut off edges, and the frame around the card that has the focus.
  row: { paddingVertical: 4, paddingEnd: SPACE.page },
});
