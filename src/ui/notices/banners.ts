import { State } from '@/core/State';

import type { Strip } from '../overlay/titles';

/** Where a banner stands: a toast comes below it. */
export const banners = new State<readonly Strip[]>([]);
