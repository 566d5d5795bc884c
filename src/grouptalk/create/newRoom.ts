import type { NewCommunityRoom } from '@/core/api/groupTalk';
import { TypeCommunityRoomT } from '@/core/model/communityRoomEnums';
import type { Id } from '@/core/model/Id';
import type { Level } from '@/core/model/records';

/** What the learner fills in for a new room. */
export interface RoomForm {
  title: string;
  allowsRaise: boolean;
  isPrivate: boolean;
  /** Kept while the room is open to all, and only sent for a private one. */
  password: string;
  /** Milliseconds; nothing for a room that starts now. */
  startAt?: number;
}

/** Sent when there is no level to choose. */
const NO_LEVEL = -1;

/** The field that stops the room from being opened, the upper one first. */
export function faultOf({ title, isPrivate, password }: RoomForm): 'title' | 'password' | undefined {
  if (title === '') return 'title';
  return isPrivate && password === '' ? 'password' : undefined;
}

export function requestOf(form: RoomForm, recommend_level: number, topic_id?: Id): NewCommunityRoom {
  const { title, allowsRaise, isPrivate, password, startAt } = form;
  return {
    topic_title: title,
    allow_raise: allowsRaise,
    type: isPrivate ? TypeCommunityRoomT.PRIVATE : TypeCommunityRoomT.PUBLIC,
    recommend_level,
    ...(isPrivate && { password }),
    ...(startAt !== undefined && { schedule_at: Math.floor(startAt / 60_000) * 60 }),
    ...(topic_id && { topic_id }),
  };
}

/** The configured levels that there are, the lowest first. */
export const levelsToOffer = (
  ids: readonly string[],
  levels: Readonly<Partial<Record<string, Level>>>,
): readonly Level[] => [...new Set(ids)].flatMap((id) => levels[id] ?? []).sort((a, b) => a.id - b.id);

/** The lowest one until the learner has picked another. */
export const levelOf = (offered: readonly Level[], picked?: number): number =>
  (offered.find(({ id }) => id === picked) ?? offered[0])?.id ?? NO_LEVEL;
