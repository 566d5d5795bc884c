import type { GroupMember } from '@/core/model/communityRoom';

type Member = Pick<GroupMember, 'userId' | 'name' | 'avatar'>;

const SHOWN = 5;
const MOST = 99;

interface Strip {
  members: readonly Member[];
  /** Those without room: how many, and the picture that lies behind the number. */
  rest?: { count: number; avatar?: string };
}

/** Whom the strip on a room's card shows, speakers first. Somebody who has just begun to speak may be in both lists. */
export function stripOf({ speakers, audiences }: Record<'speakers' | 'audiences', Member[]>): Strip {
  const seen = new Set<number>();
  const members = [...speakers, ...audiences].filter(({ userId }) => !seen.has(userId) && seen.add(userId));
  if (members.length <= SHOWN) return { members };
  const count = Math.min(members.length - SHOWN, MOST);
  return { members: members.slice(0, SHOWN), rest: { count, avatar: members[SHOWN + 1]?.avatar } };
}
