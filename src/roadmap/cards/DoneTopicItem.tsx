import { QuizStatus } from '@/core/model/enums';
import { I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import type { TopicRow } from '../detail/rowsOf';
import { BookedLessons } from './BookedLessons';
import { TopicSummary } from './TopicSummary';

const STUDIED = { icon: 'check', color: INK.green, tx: 'book.studied' } as const;

/** A topic that lies behind the learner. */
export const DoneTopicItem = ({ row }: { row: TopicRow }) => (
  <>
    <TopicSummary row={row} size="lg" badge={STUDIED}>
      {row.topic.quiz_status === QuizStatus.NOT_STARTED && (
        <I18Text tx="common.quiznotdone" size="xs" color={COLOR.gray[700]} />
      )}
    </TopicSummary>
    <BookedLessons row={row} hasDivider />
  </>
);
