import type { GroupRoom } from '@/core/model/communityRoom';
import { uniqueById } from '@/core/uniqueById';

/** Stands for the learners whom one could befriend. */
const FRIENDS = { id: 'customComponent', custom: true } as const;

export type LobbyEntry = GroupRoom | typeof FRIENDS;

const ROOMS_ABOVE = 4;

/** The lobby's rows: after the first rooms, somebody to talk to. */
export const entriesOf = (rooms: readonly GroupRoom[]): LobbyEntry[] =>
  rooms.length === 0 ? [] : uniqueById([...rooms.slice(0, ROOMS_ABOVE), FRIENDS, ...rooms.slice(ROOMS_ABOVE)]);
