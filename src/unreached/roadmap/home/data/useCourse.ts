import { api } from '@/core/api';
import type { Id } from '@/core/model/Id';
import { useCached } from '@/core/queries/useCached';

import { homeQuery } from './homeQuery';

/** A course with its topics. */
export const useCourse = (id?: Id | null) =>
  useCached({ ...homeQuery(`course ${id}`, () => api.roadmap.getRoadmapDetail(id ?? '')), enabled: Boolean(id) });
