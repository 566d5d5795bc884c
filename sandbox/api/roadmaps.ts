import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import { notFound } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import { courseById } from '../library/courses.ts';
import { levelRoadmaps } from '../views/levelViews.ts';
import { longCourse, longRoadmap } from '../views/longCourse.ts';
import { courseList, roadmap } from '../views/roadmapViews.ts';

export const roadmapRoutes: Routes = {
  'GET /v1.2/roadmap': ({ me, query, world }) =>
    courseList(me, query.level ? Number(query.level) : undefined).map((course) =>
      longCourse(course, world.leastLessons),
    ),
  'GET /v1.2/roadmap/level-roadmaps': levelRoadmaps,
  'GET /v1.2/roadmap/:id': (call) => {
    const course = courseById(call.id());
    if (!course) throw notFound('This course does not exist.', ERROR_CODE.ROADMAP_NOT_FOUND);
    return longRoadmap(roadmap(call.me, course), call.world.leastLessons);
  },
};
