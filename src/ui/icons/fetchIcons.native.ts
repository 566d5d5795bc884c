import type { IconName } from './types';

/** A phone has them all. */
export const fetchIcons = (..._names: IconName[]): void => undefined;
