import type { ReactElement } from 'react';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';

interface ListLevelRoadmapViewProps {
  levels: readonly LevelRoadmap[];
  /** Above the first level. */
  header?: ReactElement;
}

/** Under construction. */
export const ListLevelRoadmapView = ({ levels, header }: ListLevelRoadmapViewProps) => levels && header;
