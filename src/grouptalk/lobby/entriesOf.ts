import type { GroupRoom } from '@/core/model/communityRoom';
import { uniqueById } from '@/core/uniqueById';

/** The row with other learners to befriend. */
const FRIENDS = { id: 'customComponent', custom: true } as const;

export type LobbyEntry = GroupRoom | typeof FRIENDS;

const ROOMS_ABOVE = 4;

/** The lobby's rows: the rooms, with other learners after the first four. */
export const entriesOf = (rooms: readonly GroupRoom[]): LobbyEntry[] =>
  rooms.length === 0 ? [] : uniqueById([...rooms.slice(0, ROOMS_ABOVE), FRIENDS, ...rooms.slice(ROOMS_ABOVE)]);
