import type { GroupMember, RaiseHandRequest } from '@/core/model/communityRoom';

export type RaisedHand = Pick<RaiseHandRequest, 'userId' | 'name' | 'avatar' | 'level'>;

/** Those who would like to speak. A request that came as an event may lack what the list of listeners knows. */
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
