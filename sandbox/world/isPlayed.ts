import type { Learner } from './learner.ts';

/** Whether the service acts for somebody: nobody can sign in as them. */
export const isPlayed = ({ phone, social, record }: Learner): boolean => !phone && !social && !record.email;
