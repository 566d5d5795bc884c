import type { World } from './world.ts';

/** The learners inside a lesson or a group room; nobody for a room that is not open. */
export function roomMembers({ communityRooms, lessonMembers }: World, roomId: string): number[] {
  const room = communityRooms.all.find(({ id }) => id === roomId);
  return room
    ? [...room.speakers, ...room.audiences].map(({ user_id }) => user_id)
    : [...(lessonMembers.get(roomId) ?? [])];
}
