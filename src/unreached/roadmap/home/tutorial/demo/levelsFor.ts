import { UserAudienceType } from '@/core/model/enums';
import type { TranslationKey } from '@/i18n';

import type { DemoLevel } from './roomDemoInfos';

interface OfferedLevel {
  level: DemoLevel;
  /** The same in every language. */
  name: string;
  subtitle: TranslationKey;
}

const ADULTS: OfferedLevel[] = [
  { level: 'beginner', name: 'Beginner', subtitle: 'common.forBeginnerUsers' },
  { level: 'preinter', name: 'Pre-Intermediate', subtitle: 'common.forPreInterUsers' },
];

const CHILDREN: OfferedLevel[] = [
  { level: 'starter', name: 'Starters', subtitle: 'common.forBeginnerUsers' },
  { level: 'mover', name: 'Movers', subtitle: 'common.forPreInterUsers' },
];

const CHILD = 10001;

/** The levels of which a demo class can be seen. Parents see how children learn. */
export const levelsFor = (audience?: number | null): OfferedLevel[] =>
  audience === UserAudienceType.PARENT || audience === CHILD ? CHILDREN : ADULTS;
