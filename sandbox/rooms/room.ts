import { RoomClosedReasonCode } from '../../src/core/model/enums.ts';
import type { UserRecord } from '../../src/core/model/records.ts';
import type { CallingOffer, RoomModerator, RoomRecord } from '../../src/core/model/roomRecords.ts';
import type { Topic } from '../library/library.ts';

/** What a lesson is about, with whom, and what pays for it. */
export interface Plan {
  topic: Topic;
  teacher: RoomModerator;
  /** The package from which a session is taken when the lesson begins; a booked one has been taken from it already. */
  packageId?: number;
  bookingId?: number;
}

/**
 * `waiting`: the learner asked, no teacher has answered. `offered`: the learner's app may accept. `open`: the learner
 * is in it. `left`: the learner may come back, as into a booked lesson. `closed`: over.
 */
export type Phase = 'waiting' | 'offered' | 'open' | 'left' | 'closed';

export interface Room {
  phase: Phase;
  learnerId: number;
  plan: Plan;
  /** As the learner's app sees it: the moderator is there only once the teacher has come. */
  record: RoomRecord;
  /** The browser page on which a person plays the teacher; absent for the automatic one. */
  page?: string;
  /** Media passes by member id. */
  passes: Map<number, string>;
  /** Unix seconds at which teacher and learner were first together; absent until then. */
  startedAt?: number;
  /** Unix seconds at which the learner left, unless they have come back. */
  leftAt?: number;
  /** Why it ended. */
  closedBy?: string;
}

export const RoomType = { NOW: 1, BOOKED: 2 } as const;

/** What a room's record tells of its topic. */
export const topicFields = ({ id, title, level }: Topic) => ({ topic_id: id, topic_title: title, topic_level: level });

export function newRoom(id: string, { id: learnerId, name, avatar, country }: UserRecord, plan: Plan): Room {
  const { topic, bookingId } = plan;
  const learner = { id: learnerId, name: name ?? '', avatar: avatar ?? '', country: country ?? '' };
  return {
    phase: 'waiting',
    learnerId,
    plan,
    record: {
      id,
      ...topicFields(topic),
      type: bookingId === undefined ? RoomType.NOW : RoomType.BOOKED,
      status: 0,
      version: 1,
      members: [{ ...learner, restricted_talking: false, allow_camera: true }],
    },
    passes: new Map(),
  };
}

/** How long an offer stands. */
export const ACCEPT_SECONDS = 30;

export const callingOffer = ({ record, plan }: Room): CallingOffer => ({
  id: record.id,
  topic_title: record.topic_title,
  topic_level: record.topic_level,
  topic_image: `/images/topics/${plan.topic.id}.svg`,
  expired_in: ACCEPT_SECONDS,
  notification: { body: `${plan.teacher.name} is calling you` },
});

/** A lesson that broke off on the teacher's side was none: it costs nothing and is not rated. */
export const wasHeld = ({ startedAt, closedBy }: Room): boolean =>
  startedAt !== undefined && closedBy !== RoomClosedReasonCode.MOD_OUT;
