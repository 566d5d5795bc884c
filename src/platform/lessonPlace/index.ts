import { TabPlace } from './TabPlace';
import type { LessonPlace } from './types';

export const lessonPlace: LessonPlace = new TabPlace();
