import { EFavoriteStatus } from '../../src/core/model/enums.ts';
import type { Learner } from '../world/learner.ts';

export const favourite = (learner: Learner, teacherId: number): EFavoriteStatus =>
  (learner.teachers.get(teacherId) ?? EFavoriteStatus.NONE) as EFavoriteStatus;
