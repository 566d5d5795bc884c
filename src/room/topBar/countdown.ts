const LAST_SECONDS = 300;

/** Whole seconds until the lesson ends; `endAt` in Unix seconds. */
export const secondsLeft = (endAt: number, now: number): number => Math.max(0, Math.trunc((endAt * 1000 - now) / 1000));

/** Time to say what still has to be said. */
export const isEnding = (seconds: number): boolean => seconds < LAST_SECONDS;
