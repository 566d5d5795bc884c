import { ScheduleRow } from '@/booking';
import { Divider } from '@/ui';

import type { TopicRow } from '../detail/rowsOf';
import { useCourseSheets } from '../sheets/CourseSheets';

interface BookedLessonsProps {
  row: TopicRow;
  /** Several lessons stand apart from what is above them. */
  hasDivider?: boolean;
}

/** The learner's bookings of a topic. */
export function BookedLessons({ row, hasDivider = false }: BookedLessonsProps) {
  const { cancel } = useCourseSheets();
  const lessons = row.topic.topic_schedule_registrations;
  return (
    <>
      {hasDivider && lessons.length > 1 && <Divider />}
      {lessons.map((lesson, index) => (
        <ScheduleRow key={lesson.id} schedule={lesson} index={index} onPress={() => cancel(lesson, row)} />
      ))}
    </>
  );
}
