import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { BookingHistoryRecord } from '@/core/model/afterLessonRecords';
import { Pages } from '@/core/paging/Pages';
import { PagedList, usePages } from '@/ui';

import { BookingHistoryItem, PICTURE } from './BookingHistoryItem';
import { ClassHistorySkeletonView } from './ClassHistorySkeletonView';
import { NoClasses } from './NoClasses';

/** The learner's bookings, and what became of them. */
export function BookingHistoryListView() {
  const pages = usePages(() => new Pages(api.history.bookingHistories));
  const row = useCallback(({ item }: { item: BookingHistoryRecord }) => <BookingHistoryItem item={item} />, []);
  return (
    <PagedList
      pages={pages}
      renderItem={row}
      canPull={false}
      skeleton={<ClassHistorySkeletonView picture={PICTURE} />}
      empty={<NoClasses />}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16, paddingBottom: 16 },
});
