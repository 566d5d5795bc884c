import { v2 } from '../http';
import type { Id } from '../model/Id';
import type { LevelRoadmap, RoadmapCourse, RoadmapInfo } from '../model/roadmapRecords';
import { path } from './path';

export const roadmap = {
  getLevelRoadmap: () => v2.get<LevelRoadmap[]>('/roadmap/level-roadmaps'),
  getRoadmapDetail: (id: Id) => v2.get<RoadmapInfo>(path`/roadmap/${id}`),
  getListRoadmapOfALevel: (level?: number | null) => v2.get<RoadmapCourse[]>('/roadmap', { level }),
};
