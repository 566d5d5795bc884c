import type { GroupMember } from '@/core/model/communityRoom';

type Member = Pick<GroupMember, 'userId' | 'name' | 'avatar'>;

const SHOWN = 5;
const MOST = 99;

interface Strip {
  members: readonly Member[];
  /** How many more there are, and whose picture lies behind that number. */
  rest?: { count: number; avatar?: string };
}

/** Who is shown on a room's card, speakers first. Somebody who has just begun to speak may be in both lists. */
export function stripOf({ speakers, audiences }: Record<'speakers' | 'audiences', Member[]>): Strip {
  const seen = new Set<number>();
  const members = [...speakers, ...audiences].filter(({ userId }) => !seen.has(userId) && seen.add(userId));
  if (members.length <= SHOWN) return { members };
  const count = Math.min(members.length - SHOWN, MOST);
  return { members: members.slice(0, SHOWN), rest: { count, avatar: members[SHOWN + 1]?.avatar } };
}
