import { isTablet } from '@/ui/layout/deviceLayout';

import type { TopicRow } from '../detail/rowsOf';
import { AnimatedStartButton } from './AnimatedStartButton';
import { CurrentTopicContentMobile } from './CurrentTopicContentMobile';
import { CurrentTopicContentTablet } from './CurrentTopicContentTablet';

const CurrentTopicContent = isTablet ? CurrentTopicContentTablet : CurrentTopicContentMobile;

/** The topic to take now. */
export const CurrentTopicItem = ({ row }: { row: TopicRow }) => (
  <>
    <CurrentTopicContent row={row} />
    <AnimatedStartButton />
  </>
);
