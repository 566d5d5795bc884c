import { roomMembers } from '../world/roomMembers.ts';
import type { World } from '../world/world.ts';

/**
 * Whether a learner may follow the topics of a filter: only one's own and those of the room that one is in. Ids are
 * compared as they are written, so a wildcard in the place of an id opens nothing.
 */
export function mayFollow(world: World, learnerId: number, filter: string): boolean {
  const [kind = '', first = '', second = ''] = filter.split('/');
  const isIn = (roomId: string) => roomMembers(world, roomId).includes(learnerId);
  switch (kind) {
    case 'global':
      return first === 'user' && second === String(learnerId);
    case 'room':
    case 'community-room':
      return isIn(first);
    case 'chat':
      return first === 'room' && isIn(second);
    case 'community-room-user':
      return first === String(learnerId) && isIn(second);
    // What everybody sees who looks for a group room.
    case 'community-room-lobby':
    case 'community-room-lobby-updated':
      return true;
    default:
      return false;
  }
}

/**
 * Whoever has left a group room hears nothing more of it, even if the app keeps its subscription. Only the end of the
 * room and what was about the learner still arrive, so that their other windows close it, too.
 */
export function mayHear(world: World, learnerId: number, topic: string, payload: string | Buffer): boolean {
  const isOfGroup = world.communityRooms.all.some(({ id }) => topic.includes(id));
  if (!isOfGroup || topic.endsWith('/closed') || mayFollow(world, learnerId, topic)) return true;
  const { user_id } = JSON.parse(payload.toString()) as { user_id?: number };
  return user_id === learnerId;
}
