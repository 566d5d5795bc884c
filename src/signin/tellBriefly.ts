import { $notifier } from '@/core/notices';

const BANNER_SHOWS_FOR_MS = 2000;

/** For what the learner can put right at once. */
export const tellBriefly = (error: unknown): void => $notifier.errorMessage(error, BANNER_SHOWS_FOR_MS);
