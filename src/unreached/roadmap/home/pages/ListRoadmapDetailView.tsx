import { type ReactElement, useEffect, useRef } from 'react';

import { $alert } from '@/core/notices';
import { useIsInFront } from '@/ui/overlay/useIsInFront';

import { useCourse } from '../data/useCourse';
import { home, useHome } from '../data/useHome';
import { CourseTopics } from './CourseTopics';

interface ListRoadmapDetailViewProps {
  header: ReactElement;
  /** The learner has not turned to another tab. */
  isShown: boolean;
}

/** The learner's own course, from the topic on that comes next. */
export function ListRoadmapDetailView({ header, isShown }: ListRoadmapDetailViewProps) {
  const { roadmapDetailConfig, errors } = useHome();
  const { data, error, refetch } = useCourse(roadmapDetailConfig?.roadmap_id);
  const course = data?.data;

  const isWaiting = useIsInFront() && isShown;
  const hasTold = useRef(false);
  const failure = errors.own ? 'Error when get roadmap detail' : error && 'Failed to fetch roadmap detail';
  useEffect(() => {
    if (course || !failure || hasTold.current) return;
    // Once: from then on the page itself says so.
    hasTold.current = true;
    if (isWaiting) $alert.show('Error', failure);
  }, [course, failure, isWaiting]);

  return (
    <CourseTopics
      course={course}
      error={errors.own ?? error}
      onRetry={() => void (errors.own ? home.refresh() : refetch())}
      start={course?.current_step}
      header={header}
    />
  );
}
