import { UserTempLevel } from '@/core/model/enums';
import type { IconName } from '@/ui';

interface LevelChoice {
  id: UserTempLevel;
  icon: IconName;
  /** Its texts are "flowvn.…" and "flowvn.…_description". */
  key: 'basic' | 'average' | 'good';
  title: string;
  description: string;
}

export const LEVELS: readonly LevelChoice[] = [
  { id: UserTempLevel.BASIC, icon: 'iconBasic', key: 'basic', title: 'Basic', description: 'Can speak basicly' },
  {
    id: UserTempLevel.MEDIUM,
    icon: 'iconAverage',
    key: 'average',
    title: 'Average',
    description: 'Can talk about simple topics',
  },
  { id: UserTempLevel.ADVANCED, icon: 'iconGood', key: 'good', title: 'Good', description: 'Can speak fluently' },
];
