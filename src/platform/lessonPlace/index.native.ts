import { Signal } from '../Signal';
import type { LessonPlace } from './types';

/** On a phone the app runs once. */
export const lessonPlace: LessonPlace = {
  take: () => undefined,
  release: () => undefined,
  isElsewhere: async () => false,
  inherited: new Signal(),
};
