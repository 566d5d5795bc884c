import type { RoadmapCourse } from '@/core/model/roadmapRecords';

export interface CourseSection {
  /** The course that the learner studies, those of the learner's level, or those of another one. */
  kind: 'ongoing' | 'own' | 'other';
  /** Its name heads the section. */
  level: number;
  courses: RoadmapCourse[];
}

/** Levels come in blocks of a hundred. */
const blockOf = (level: number): number => Math.floor(level / 100);

/** The course that the learner studies comes first, and once more among those of its level. */
export function sectionsOf(courses: readonly RoadmapCourse[], learnerLevel = 0): CourseSection[] {
  const ongoing = courses.find(({ topic_current }) => topic_current !== undefined);
  const isOwn = ({ user_level }: RoadmapCourse) => blockOf(user_level) === blockOf(learnerLevel);
  const others = courses.filter((course) => !isOwn(course));
  const levels = [...new Set(others.map(({ user_level }) => user_level))].toSorted((one, other) => one - other);

  const section = (kind: CourseSection['kind'], own: RoadmapCourse[]): CourseSection[] =>
    own[0] ? [{ kind, level: own[0].user_level, courses: own }] : [];
  return [
    ...section('ongoing', ongoing ? [ongoing] : []),
    ...section('own', courses.filter(isOwn)),
    ...levels.flatMap((level) =>
      section(
        'other',
        others.filter(({ user_level }) => user_level === level),
      ),
    ),
  ];
}
