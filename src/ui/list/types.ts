import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';
import type { FlatListProps, StyleProp, ViewStyle } from 'react-native';

export interface LongListRef {
  scrollToOffset: (to: { offset: number; animated?: boolean }) => void;
  /** `viewPosition` 0 puts the row at the top, 0.5 in the middle. */
  scrollToIndex: (to: { index: number; animated?: boolean; viewPosition?: number }) => void;
}

type Shared =
  | 'contentContainerStyle'
  | 'extraData'
  | 'horizontal'
  | 'keyboardDismissMode'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'numColumns'
  | 'onContentSizeChange'
  | 'onScroll'
  | 'refreshControl'
  | 'showsVerticalScrollIndicator'
  | 'style'
  | 'testID';

/** What lists of phones and of browsers understand alike. Rows are `memo` components. */
export interface LongListProps<Row> extends Pick<FlatListProps<Row>, Shared> {
  ref?: Ref<LongListRef>;
  data: readonly Row[];
  renderItem: (row: { item: Row; index: number }) => ReactElement | null;
  keyExtractor: (row: Row, index: number) => string;
  ItemSeparatorComponent?: ComponentType;
  /** Called whenever the end comes near, and again for new rows that end near, too. */
  onEndReached?: () => void;
  /** How near that is, in visible lengths of the list. */
  onEndReachedThreshold?: number;
  /** Told which rows can be seen, each by most of its height, whenever these are others. */
  onRowsSeen?: (rows: readonly Row[]) => void;
  /** The length of a row of a horizontal list that comes to rest at rows only, and goes on one at a time. */
  snapToInterval?: number;
  /** Where all rows have the same: a browser then goes to a far one at once. */
  rowHeight?: number;
  /** Its rows keep no state of their own, so phones may draw another row with the same views. */
  hasPlainRows?: boolean;
}

/** Rows are `memo` components. */
export interface WholeListProps<Row> extends Pick<
  LongListProps<Row>,
  'data' | 'renderItem' | 'keyExtractor' | 'testID'
> {
  ref?: Ref<LongListRef>;
  /** Between the rows, and below the last one. */
  gap: number;
  /** Above the first row. */
  header?: ReactNode;
  /** In place of rows where there are none. */
  empty?: ReactNode;
  refreshControl: ReactElement<{ style?: StyleProp<ViewStyle> }>;
  /** The learner takes hold of the list, or of something in it. */
  onTouch?: () => void;
}

export interface TalkListRef {
  scrollToNewest: () => void;
  /** Brings a row to the middle of the view. */
  scrollToRow: (index: number) => void;
}

export interface TalkListProps<Row> {
  ref?: Ref<TalkListRef>;
  /** Newest first. Rows are `memo` components. */
  data: readonly Row[];
  renderItem: (row: { item: Row; index: number }) => ReactElement | null;
  keyExtractor: (row: Row) => string;
  /** Above the oldest row. */
  header?: ReactNode;
  /** The oldest row comes near, also where all have room. Told anew for other rows, and when the header has gone. */
  onOldest?: () => void;
  /** The learner has moved away from the newest row, or back to it. */
  onAway?: (isAway: boolean) => void;
}

/** How much of a row has to show, in percent, until it is seen. */
export const SEEN = { itemVisiblePercentThreshold: 80 } as const;

/** So near to the newest row the list follows new ones; farther off it keeps its place. */
export const FOLLOWS_WITHIN = 20;
/** So near to the oldest row earlier ones are asked for, in visible lengths of the list. */
export const OLDEST_WITHIN = 0.5;
