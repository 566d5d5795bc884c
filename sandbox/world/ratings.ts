/*
 * Records a teacher's rating of a learner and lets the app know by a popup. Both kinds, a quick
 * review and a raised level, go through one function that stores the rating, updates the newest
 * score, queues the popup and then emits the event. The event carries no data, so the popup has to
 * be in the queue before it is sent.
 */
import { LevelUpAction, RateType, UserPopupType } from '../../src/realtime/popups/types.ts';
import { teacherById } from '../library/teachers.ts';
import type { Learner, LevelRating } from './learner.ts';
import { blocksChanged, seconds } from './world.ts';
import type { World } from './world.ts';

interface Kind {
  level_up_action: LevelUpAction;
  rating_type: RateType;
}

/** A teacher tells how far the learner has come: it has a page among the learner's ratings, and a popup leads there. */
function rate(world: World, learner: Learner, rating: Omit<LevelRating, 'id' | 'createdAt'>, kind: Kind): void {
  const { moderatorId, level, score } = rating;
  const teacher = teacherById(moderatorId);
  // Shared by the rating and by level_history_id in the popup, which is how the popup finds its
  // page. The popup itself gets an id of its own.
  const id = world.newId();
  learner.ratings.unshift({ ...rating, id, createdAt: seconds() });
  learner.record.newest_rating_score = score;
  const moderator = { moderator_name: teacher?.name, moderator_avatar: teacher?.avatar };
  const level_up = { ...kind, ...moderator, level, level_history_id: id };
  learner.popups.push({ id: world.newId(), type: UserPopupType.LEVEL_UP, data: { level_up } });
  world.events.emit(`global/user/${learner.record.id}/received_popup`);
}

/**
 * Leaves the level as it is and rates the learner at it.
 */
export function review(world: World, learner: Learner, moderatorId: number): void {
  const kind = { level_up_action: LevelUpAction.NO_ACTION, rating_type: RateType.QUICK_REVIEW };
  rate(world, learner, { moderatorId, level: learner.record.level, score: 4 }, kind);
}

export function raiseLevel(world: World, learner: Learner, moderatorId: number, level: number): void {
  learner.record.level = level;
  const kind = { level_up_action: LevelUpAction.LEVEL_UP, rating_type: RateType.LEVEL_UP };
  rate(world, learner, { moderatorId, level, score: 4.5 }, kind);
  // Unlike a review this changes the record's level, so the app is also told that its blocks have
  // changed.
  blocksChanged(world, learner.record.id);
}
