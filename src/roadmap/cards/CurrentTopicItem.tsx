import { isTablet } from '@/ui/layout/deviceLayout';

import type { TopicRow } from '../detail/rowsOf';
import { AnimatedStartButton } from './AnimatedStartButton';
import { BookedLessons } from './BookedLessons';
import { CurrentTopicContentMobile } from './CurrentTopicContentMobile';
import { TopicSummary } from './TopicSummary';

const CurrentTopicContent = isTablet ? TopicSummary : CurrentTopicContentMobile;

/** The topic to take now. */
export const CurrentTopicItem = ({ row }: { row: TopicRow }) => (
  <>
    <CurrentTopicContent row={row} />
    <BookedLessons row={row} />
    <AnimatedStartButton />
  </>
);
