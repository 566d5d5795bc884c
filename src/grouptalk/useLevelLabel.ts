import { useLevelName } from '@/chat';

import { levelLabel } from './levelLabel';

export const useLevelLabel = (level?: number): string => levelLabel(useLevelName(level));
