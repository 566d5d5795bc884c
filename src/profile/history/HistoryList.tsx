import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { LoadingRows, MessageView, PagedList } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';

// Without a connection it stands there, too.
fetchIcons('zerirev');

type ListProps<Row extends object> = ComponentProps<typeof PagedList<Row>>;

interface HistoryListProps<Row extends object> extends Pick<ListProps<Row>, 'pages' | 'renderItem'> {
  /** The size of its rows' pictures. */
  picture: number;
  /** How many lines stand beside them. */
  lines: number;
}

const LINES = ['80%', '50%', '65%', '40%', '55%'] as const;

/** Lessons or bookings that have been. */
export const HistoryList = <Row extends object>({ picture, lines, ...list }: HistoryListProps<Row>) => (
  <PagedList
    {...list}
    canPull={false}
    skeleton={<LoadingRows picture={picture} isSquare lines={LINES.slice(0, lines)} />}
    empty={<MessageView icon="zerirev" tx="profile.historyclass.no_classes_found" />}
    contentContainerStyle={styles.rows}
  />
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: SPACE.page, paddingBottom: 16 },
});
