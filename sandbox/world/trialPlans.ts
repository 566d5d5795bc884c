import type { ModeratorDetail } from '../../src/core/model/records.ts';
import { entryOf } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { TRIAL_PLAN_ID } from '../library/packages.ts';
import type { Learner } from './learner.ts';
import { grant } from './settle.ts';
import { blocksChanged } from './world.ts';
import type { World } from './world.ts';

const WAITING = 1;
const TALK_NOW = 5;
/** All states of a trial lesson: those of the team's call, then those of the payment. */
export const TRIAL_STATES: readonly number[] = [WAITING, 2, 3, 4, TALK_NOW, 10, 11, 12, 13];
/** So long it takes the team to call a new learner back. */
const CALL_BACK_MS = 5000;

type TrialPlan = NonNullable<Learner['trialPlan']>;

/** Gives the held lesson another state. The one that lets the learner talk now comes with a session for it. */
export function changeTrial(world: World, learner: Learner, { id, info }: TrialPlan, status: number): void {
  learner.trialPlan = { id, info: { ...info, status } };
  if (status === TALK_NOW && learner.packages.length === 0) grant(world, learner, TRIAL_PLAN_ID);
  blocksChanged(world, learner.record.id);
}

/** Keeps the trial lesson that a Vietnamese learner chose, and allows it after a moment, as the team would by phone. */
export function holdTrial(world: World, learner: Learner, topic: Topic, teacher: ModeratorDetail): void {
  const earlier = learner.trialPlan?.info;
  if (earlier?.topic_id === topic.id && earlier.moderator_id === teacher.id) return;
  const info = {
    status: WAITING,
    topic_id: topic.id,
    hash_tag_id: topic.hashtagId,
    topic_hashtag_id: entryOf(topic),
    topic_title: topic.title,
    thumb: `/images/topics/${topic.id}/_width_x_height_.svg`,
    moderator_id: teacher.id,
    moderator_name: teacher.name,
    moderator_avatar: teacher.avatar,
  };
  const plan = { id: world.newId(), info };
  learner.trialPlan = plan;
  blocksChanged(world, learner.record.id);
  setTimeout(() => {
    // Another lesson may have been chosen since, or a state given by hand.
    if (learner.trialPlan === plan) changeTrial(world, learner, plan, TALK_NOW);
  }, CALL_BACK_MS).unref();
}
