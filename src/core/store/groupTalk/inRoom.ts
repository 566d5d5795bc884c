import { api } from '../../api';
import { accepted, type Sent, type Success } from '../../http';
import type { CommunityMember, CommunityRoom } from '../../model/socialRecords';
import { write } from '../../write';

type Place = string | { communityRoomId: string };

const idOf = (place: Place): string => (typeof place === 'string' ? place : place.communityRoomId);

/** A `write` that the room itself tells of: `look` finds there what the lost answer would have brought. */
export const inRoom = <Args extends [place: Place, ...more: unknown[]], Answer>(
  send: (...args: Args) => Promise<Sent<Answer> | Success<Answer>>,
  look: (room: CommunityRoom, ...args: Args) => NoInfer<Answer> | false,
) =>
  write(send, {
    async find(...args: Args) {
      const room = accepted(await api.groupTalk.getDetailRoom(idOf(args[0])));
      return room && look(room, ...args);
    },
  });

export const has = (members: readonly CommunityMember[], userId?: number): boolean =>
  members.some(({ user_id }) => user_id === userId);
