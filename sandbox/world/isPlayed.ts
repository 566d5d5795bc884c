import type { Learner } from './learner.ts';

/** Nobody can sign in as these people: the service acts for them. */
export const isPlayed = ({ phone, social, record }: Learner): boolean => !phone && !social && !record.email;
