import type { LevelRoadmap } from '@/core/model/roadmapRecords';

interface RoadmapViewProps {
  levels: readonly LevelRoadmap[];
}

/** Under construction. */
export const RoadmapView = ({ levels }: RoadmapViewProps) => levels && null;
