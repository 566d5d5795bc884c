import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import { notFound } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';
import { courseById } from '../library/courses.ts';
import { courseList, levelRoadmaps, roadmap } from '../views/roadmapViews.ts';

export const roadmapRoutes: Routes = {
  'GET /v1.2/roadmap': ({ me, query }) => courseList(me, query.level ? Number(query.level) : undefined),
  'GET /v1.2/roadmap/level-roadmaps': levelRoadmaps,
  'GET /v1.2/roadmap/:id': (call) => {
    const course = courseById(call.id());
    if (!course) throw notFound('This course does not exist.', ERROR_CODE.ROADMAP_NOT_FOUND);
    return roadmap(call.me, course);
  },
};
