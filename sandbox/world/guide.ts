import { RegistrationTopicStatus } from '../../src/core/model/enums.ts';
import { courseLevel, topicsOfLevel } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { TRIAL_PLAN_ID } from '../library/plans.ts';
import { knownTeacher } from '../library/teachers.ts';
import { lessonOn } from '../views/topicButtons.ts';
import { activeBookings, isActive } from './bookingState.ts';
import type { Learner } from './learner.ts';
import { grant } from './settle.ts';
import { blocksChanged, seconds } from './world.ts';
import type { World } from './world.ts';

/** How the free trial lesson of the home's guide stands. */
export const GuideStatus = { OFFERED: 1, REGISTERED: 2, BOOKED: 3, WILL_CALL: 4, MAY_START: 5 } as const;
export const GUIDE_STATES: readonly number[] = Object.values(GuideStatus);

/** Soon enough for the lesson's door to be open already. */
const STARTS_IN_SECONDS = 4 * 60;

/** What the learner studies next: neither studied nor booked yet. */
export function nextTopic(learner: Learner): Topic | undefined {
  const course = topicsOfLevel(courseLevel(learner.record.level));
  const booked = activeBookings(learner).map(({ topicId }) => topicId);
  return course.find((topic) => !lessonOn(learner, topic) && !booked.includes(topic.id)) ?? course[0];
}

export const guideBooking = ({ bookings, guide }: Learner) =>
  bookings.find((booking) => booking.id === guide?.bookingId && isActive(booking));

/** Once a booked trial lesson is over or cancelled, another one is offered. */
export function guideStatus(learner: Learner): number {
  const status = learner.guide?.status ?? GuideStatus.OFFERED;
  return status === GuideStatus.BOOKED && !guideBooking(learner) ? GuideStatus.OFFERED : status;
}

/** The trial lesson is a gift: it takes no session. */
function bookGift(world: World, learner: Learner): number | undefined {
  const topic = nextTopic(learner);
  if (!topic) return undefined;
  const id = world.newId();
  const moderatorId = knownTeacher(learner.record.id);
  const status = RegistrationTopicStatus.MOD_CONFIRMED;
  learner.bookings.unshift({ id, topicId: topic.id, moderatorId, startAt: seconds() + STARTS_IN_SECONDS, status });
  return id;
}

/** Gives the trial lesson another state, with what belongs to it: a booked lesson, or a session to start one. */
export function changeGuide(world: World, learner: Learner, status: number): void {
  const earlier = guideBooking(learner);
  learner.bookings = learner.bookings.filter((booking) => booking !== earlier);
  learner.guide = { status, bookingId: status === GuideStatus.BOOKED ? bookGift(world, learner) : undefined };
  const hasSession = learner.packages.some(({ remaining, expiresAt }) => remaining > 0 && expiresAt > seconds());
  if (status === GuideStatus.MAY_START && !hasSession) grant(world, learner, TRIAL_PLAN_ID);
  blocksChanged(world, learner.record.id);
}

/** The learner asks for the lesson, or for a call. Only an offer can be taken up. */
export function answerGuide(world: World, learner: Learner, status: number): void {
  if (guideStatus(learner) === GuideStatus.OFFERED) changeGuide(world, learner, status);
}
