import { Pushes } from '../realtime/pushes.ts';
import { Rooms } from '../rooms/rooms.ts';
import { Accounts } from './accounts.ts';
import { Chats } from './chats.ts';
import { circle, circleTalks, enterCircle } from './circle.ts';
import { CommunityRooms } from './communityRooms.ts';
import { WorldEvents } from './events.ts';
import { Friendships } from './friendships.ts';
import { friendTalks } from './friendTalk.ts';
import type { Exam } from './learner.ts';
import { MediaPasses } from './mediaPasses.ts';
import { enterOthers, otherPeople, socialLearner } from './people.ts';
import { practiceLearners } from './practiceLearners.ts';
import { Presence } from './presence.ts';
import { Sessions } from './sessions.ts';
import { startingFriendships } from './startingFriendships.ts';
import { startingRooms } from './startingRooms.ts';
import { supportTalks } from './supportTalk.ts';
import { Tickets } from './tickets.ts';
import { Uploads } from './uploads.ts';

export const seconds = () => Math.floor(Date.now() / 1000);

/** Everything that the service remembers, the same at every start. */
export function createWorld() {
  const now = seconds();
  const events = new WorldEvents();
  let lastId = 50_000;
  const accounts = new Accounts([...practiceLearners(now), socialLearner(), ...otherPeople(now), ...circle(now)]);
  const presence = new Presence();
  enterOthers(presence);
  enterCircle(presence);
  return {
    events,
    accounts,
    rooms: new Rooms(events),
    sessions: new Sessions(),
    friendships: new Friendships(startingFriendships(now)),
    chats: new Chats(events, [
      ...supportTalks(accounts, now),
      ...friendTalks(accounts, now),
      ...circleTalks(accounts, now),
    ]),
    presence,
    communityRooms: new CommunityRooms(events, startingRooms(accounts, now)),
    /** The other people take part in the learners' group rooms by themselves. */
    isLively: true,
    /** Learners by the lesson room that they are in. */
    lessonMembers: new Map<string, Set<number>>(),
    mediaPasses: new MediaPasses(),
    tickets: new Tickets(),
    pushes: new Pushes(),
    /** Word practices by id. */
    exams: new Map<number, Exam>(),
    uploads: new Uploads(),
    /** The most rows of a page. Fewer give a short list a second page. */
    pageSize: 100,
    /** Every hashtag lists at least so many topics, its own ones again and again. */
    leastTopics: 0,
    /** The same for the lessons of every course. */
    leastLessons: 0,
    /** What holds for all quizzes that begin from now on, whatever their topic. */
    quizzes: {} as { seconds?: number; questions?: number },
    /** A number that nothing else in this world has. */
    newId: () => {
      lastId += 1;
      return lastId;
    },
  };
}

export type World = ReturnType<typeof createWorld>;

/** Tells a learner's app that what the service composes for it has changed. */
export const blocksChanged = (world: World, learnerId: number): void =>
  world.events.emit(`global/user/${learnerId}/ui_block_changed`);
