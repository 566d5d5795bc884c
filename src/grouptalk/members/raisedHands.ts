import type { GroupMember, RaiseHandRequest } from '@/core/model/communityRoom';

export type RaisedHand = Pick<RaiseHandRequest, 'userId' | 'name' | 'avatar' | 'level'>;

/** Requests that have just come tell less than those of a list: the rest is known of the listeners. */
export const raisedHands = (requests: readonly RaiseHandRequest[], audiences: readonly GroupMember[]): RaisedHand[] =>
  requests.map(({ userId, name, avatar, level }) => {
    const listener = audiences.find((member) => member.userId === userId);
    return {
      userId,
      name: name || listener?.name || '',
      avatar: avatar || listener?.avatar || '',
      level: level || listener?.level || 0,
    };
  });
