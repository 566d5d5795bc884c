import { type ReactElement, useEffect } from 'react';

import { $alert } from '@/core/notices';

import { useCourse } from '../data/useCourse';
import { home, useHome } from '../data/useHome';
import { CourseTopics } from './CourseTopics';

/** The learner's own course, from the topic on that comes next. */
export function ListRoadmapDetailView({ header }: { header: ReactElement }) {
  const { roadmapDetailConfig, hasFailed } = useHome();
  const { data, error, refetch } = useCourse(roadmapDetailConfig?.roadmap_id);
  useEffect(() => {
    if (error) $alert.show('Error', 'Failed to fetch roadmap detail');
  }, [error]);
  return (
    <CourseTopics
      course={data?.data}
      hasFailed={error !== null || (!roadmapDetailConfig && hasFailed)}
      onRetry={() => void (roadmapDetailConfig ? refetch() : home.refresh())}
      start={data?.data?.current_step}
      header={header}
    />
  );
}
