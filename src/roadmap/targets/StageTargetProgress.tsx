import { memo } from 'react';

import type { RoadmapStage } from '@/core/model/roadmapRecords';
import { I18Text } from '@/ui';

/** Under construction. */
export const StageTargetProgress = memo(({ stage }: { stage: RoadmapStage }) => <I18Text text={stage.name} />);
