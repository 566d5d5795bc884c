import { UserLevel } from '../../src/core/model/enums.ts';
import type { Accounts } from './accounts.ts';
import { memberOf, Role, RoomStatus } from './communityRooms.ts';
import type { Room } from './communityRooms.ts';

interface Entry {
  title: string;
  topicId: number | null;
  level: number;
  /** The host, then the speakers. */
  speakers: number[];
  audiences: number[];
  /** Hours from now; running rooms have none. */
  startsIn?: number;
  password?: string;
}

const ENTRIES: Entry[] = [
  {
    title: 'Coffee or tea? Defend your cup!',
    topicId: null,
    level: UserLevel.ELEMENTARY,
    speakers: [1101, 1104, 1109],
    audiences: [1105, 1108],
  },
  {
    title: 'A trip that went wrong',
    topicId: 33,
    level: UserLevel.PREINTERMEDIATE,
    speakers: [1106, 1112],
    audiences: [1102, 1111, 1110],
  },
  {
    title: 'Robots at work: who is afraid?',
    topicId: 74,
    level: UserLevel.INTERMEDIATE,
    speakers: [1103, 1107],
    audiences: [],
  },
  {
    title: 'Job interview practice, small group',
    topicId: 43,
    level: UserLevel.PREINTERMEDIATE,
    speakers: [1110],
    audiences: [],
    password: 'tavo',
  },
  {
    title: 'Songs that we are ashamed to love',
    topicId: null,
    level: UserLevel.ELEMENTARY,
    speakers: [1104],
    audiences: [],
    startsIn: 20,
  },
];

export const startingRooms = (accounts: Accounts, now: number): Room[] =>
  ENTRIES.flatMap((entry, at) => {
    const people = (ids: number[]) => ids.flatMap((id) => accounts.learners.get(id) ?? []);
    const speakers = people(entry.speakers);
    const [host] = speakers;
    if (!host) return [];
    const started = now - (at + 1) * 420;
    const waits = entry.startsIn !== undefined;
    const id = (0x5f00000000000000n + BigInt(at + 1)).toString(16).padEnd(24, '0');
    return {
      id,
      topic_title: entry.title,
      topic_id: entry.topicId,
      start_at: waits ? null : started,
      schedule_at: waits ? Math.ceil(now / 3600 + (entry.startsIn ?? 0)) * 3600 : null,
      end_at: null,
      allow_raise: true,
      type: entry.password === undefined ? 1 : 2,
      password: entry.password,
      status: waits ? RoomStatus.PENDING : RoomStatus.RUNNING,
      recommend_level: entry.level,
      owner_id: host.record.id,
      owner_name: host.record.name ?? '',
      owner_avatar: host.record.avatar ?? '',
      country: host.record.country ?? '',
      speakers: waits
        ? []
        : speakers.map((person) => memberOf(person, person === host ? Role.OWNER : Role.USER, started)),
      audiences: people(entry.audiences).map((person) => memberOf(person, Role.USER, started)),
      member_raise_hand: [],
      invite_code: id.slice(-8),
      version: 1,
      kicked: new Set<number>(),
      reminders: new Set<number>(),
      toRate: new Set<number>(),
      invited: new Set<number>(),
    };
  });
