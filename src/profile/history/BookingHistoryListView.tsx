import { api } from '@/core/api';
import type { BookingHistoryRecord } from '@/core/model/afterLessonRecords';
import { Pages } from '@/core/paging/Pages';
import { usePages } from '@/ui';

import { BookingHistoryItem, PICTURE } from './BookingHistoryItem';
import { HistoryList } from './HistoryList';

const row = ({ item }: { item: BookingHistoryRecord }) => <BookingHistoryItem item={item} />;

/** The learner's bookings, and what became of them. */
export function BookingHistoryListView() {
  const pages = usePages(() => new Pages(api.history.bookingHistories));
  return <HistoryList pages={pages} renderItem={row} picture={PICTURE} lines={3} />;
}
