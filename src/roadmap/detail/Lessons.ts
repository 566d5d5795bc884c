import { lazyView } from '@/ui/lazyView';

import { RoadmapTopicItemSkeleton } from './RoadmapTopicItemSkeleton';

/** They need far more code than the list of courses, and come right after it. */
export const Lessons = lazyView(() => import('./LessonsPage'), { Failed: RoadmapTopicItemSkeleton });
