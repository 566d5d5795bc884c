import type { ModeratorDetail } from '../../src/core/model/records.ts';
import { entryOf } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { TRIAL_PLAN_ID } from '../library/packages.ts';
import type { Learner } from './learner.ts';
import { grant } from './purchases.ts';
import { blocksChanged } from './world.ts';
import type { World } from './world.ts';

const TrialStatus = { WAITING: 1, TALK_NOW: 5 } as const;
/** So long it takes the team to call a new learner back. */
const CALL_BACK_MS = 5000;

/** Keeps the trial lesson that a Vietnamese learner chose, and allows it after a moment, as the team would by phone. */
export function holdTrial(world: World, learner: Learner, topic: Topic, teacher: ModeratorDetail): void {
  const id = world.newId();
  const info = {
    status: TrialStatus.WAITING,
    topic_id: topic.id,
    hash_tag_id: topic.hashtagId,
    topic_hashtag_id: entryOf(topic),
    topic_title: topic.title,
    thumb: `/images/topics/${topic.id}/_width_x_height_.svg`,
    moderator_id: teacher.id,
    moderator_name: teacher.name,
    moderator_avatar: teacher.avatar,
  };
  learner.trialPlan = { id, info };
  blocksChanged(world, learner.record.id);
  setTimeout(() => {
    if (learner.trialPlan?.id !== id) return;
    learner.trialPlan = { id, info: { ...info, status: TrialStatus.TALK_NOW } };
    if (learner.packages.length === 0) grant(world, learner, TRIAL_PLAN_ID);
    blocksChanged(world, learner.record.id);
  }, CALL_BACK_MS).unref();
}
