import { api } from '../../api';
import { accepted, type Envelope, expectDone } from '../../http';
import type { CommunityMember, CommunityRoom } from '../../model/socialRecords';

/**
 * A change that the room itself tells of. `data` is what its answer would have brought. A refusal with a success status
 * reaches the store as it came.
 */
export const inRoom = <T>(
  change: Promise<Envelope<T>>,
  id: string,
  isDone: (room: CommunityRoom) => boolean,
  data?: T,
) =>
  expectDone<T | undefined>(change, async () => {
    const room = accepted(await api.groupTalk.getDetailRoom(id));
    return room && isDone(room) ? { error_code: 0, data } : undefined;
  }).catch(() => change);

export const has = (members: readonly CommunityMember[], userId?: number): boolean =>
  members.some(({ user_id }) => user_id === userId);
