import type { TopicRow } from '../detail/rowsOf';
import { BookedLessons } from './BookedLessons';
import { TopicSummary } from './TopicSummary';

export const CurrentTopicContentTablet = ({ row }: { row: TopicRow }) => (
  <TopicSummary row={row} size="lg">
    <BookedLessons row={row} />
  </TopicSummary>
);
