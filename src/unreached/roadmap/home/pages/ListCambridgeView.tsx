/*
 * Takes the id of the Cambridge course from the home data, loads that course and hands it to
 * CourseTopics. Without an id nothing is asked for.
 */
import type { ReactElement } from 'react';

import { useCourse } from '../data/useCourse';
import { useHome } from '../data/useHome';
import { CourseTopics } from './CourseTopics';

/** The Cambridge course of the learner's level. */
export function ListCambridgeView({ topView }: { topView: ReactElement }) {
  const { data, error, refetch } = useCourse(useHome().cambridge?.id);
  return <CourseTopics course={data?.data} error={error} onRetry={() => void refetch()} header={topView} />;
}
