import { StyleSheet } from 'react-native';

import { Screen, type TabPage, TabView } from '@/ui';
import { column } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

import { BookingHistoryListView } from './BookingHistoryListView';
import { ClassHistoryListView } from './ClassHistoryListView';

const TABS: TabPage[] = [
  { key: 'first', tx: 'classHistory.classHistory', page: <ClassHistoryListView /> },
  { key: 'second', tx: 'classHistory.bookingHistory', page: <BookingHistoryListView /> },
];

/** Every lesson and every booking so far. */
export default function HistoryScreen() {
  return (
    <Screen safeAreaEdges={['bottom']}>
      <TabView tabs={TABS} barStyle={styles.bar} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  /** As wide as the rows below it. */
  bar: { ...column, borderBottomWidth: 1, borderBottomColor: COLOR.gray[150] },
});
