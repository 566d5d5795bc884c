/**
 * Lengths of time in seconds, each derived from the hour.
 */
export const HOUR_SECONDS = 60 * 60;
export const HALF_HOUR_SECONDS = HOUR_SECONDS / 2;
export const DAY_SECONDS = 24 * HOUR_SECONDS;
