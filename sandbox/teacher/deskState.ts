import type { RoomCredential, RoomMember, RoomModerator } from '../../src/core/model/roomRecords.ts';
import type { ServerChatMessage } from '../../src/core/model/socialRecords.ts';
import type { Question } from '../library/library.ts';
import { credentialOf } from '../rooms/credentialOf.ts';
import type { Phase, Room } from '../rooms/room.ts';
import { levelName } from '../world/levels.ts';
import type { World } from '../world/world.ts';
import type { Desk } from './desk.ts';

const MOST_MESSAGES = 200;

interface RoomView {
  room: string;
  learner: RoomMember | undefined;
  teacher: RoomModerator;
  title: string;
  level: string;
  image: string;
}

interface LessonView extends RoomView {
  phase: Phase;
  topic: number;
  /** Unix seconds. */
  endsAt?: number;
  messages: ServerChatMessage[];
  questions: Question[];
  words: string[];
  credential?: RoomCredential;
}

/** What one teacher's page shows. */
export interface DeskState {
  waiting: RoomView[];
  lesson?: LessonView;
}

const viewOf = ({ record, plan }: Room): RoomView => ({
  room: record.id,
  learner: record.members[0],
  teacher: plan.teacher,
  title: record.topic_title,
  level: levelName(record.topic_level),
  image: `/images/topics/${plan.topic.id}.svg`,
});

const waitsForTeacher = ({ phase, record, page }: Room) =>
  page === undefined && (phase === 'waiting' || (phase === 'open' && !record.moderator));

export function deskState(world: World, desk: Desk, page: string): DeskState {
  const { rooms, chats } = world;
  const mine = desk.lessonOf(page);
  return {
    waiting: rooms.all.filter(waitsForTeacher).map(viewOf),
    lesson: mine && {
      ...viewOf(mine),
      phase: mine.phase,
      topic: mine.plan.topic.id,
      endsAt: mine.record.end_at,
      messages: chats.inRoom(mine.record.id).slice(-MOST_MESSAGES),
      questions: mine.plan.topic.questions,
      words: mine.plan.topic.words.map(({ word }) => word),
      credential: mine.phase === 'open' ? credentialOf(world, mine, mine.plan.teacher.id) : undefined,
    },
  };
}
