import { COLOR } from '@/ui/theme';

import { isLocked, type TopicRow } from '../detail/rowsOf';
import { BookedLessons } from './BookedLessons';
import { TopicSummary } from './TopicSummary';

const LOCK = { icon: 'lock', color: COLOR.background[400], tx: 'common.topic_not_for_level' } as const;

/** A topic that is still to come. */
export const NextTopicItem = ({ row }: { row: TopicRow }) => (
  <>
    <TopicSummary row={row} badge={isLocked(row.topic) ? LOCK : undefined} />
    <BookedLessons row={row} hasDivider />
  </>
);
