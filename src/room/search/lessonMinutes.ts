import { LESSON_MINUTES } from '@/core/dates/labels';

/** How long a lesson lasts, by the service's configuration. */
export const lessonMinutes = (configured: string | undefined): number =>
  Number.parseInt(configured ?? '', 10) || LESSON_MINUTES;
