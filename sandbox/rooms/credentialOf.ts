import type { RoomCredential } from '../../src/core/model/roomRecords.ts';
import type { World } from '../world/world.ts';
import type { Room } from './room.ts';

/** What lets the learner or the teacher into the room's voice and video; the same each time somebody asks. */
export function credentialOf(world: World, { record, passes }: Room, memberId: number): RoomCredential {
  const token = passes.get(memberId) ?? world.mediaPasses.issue(record.id, memberId);
  passes.set(memberId, token);
  return { token, channel: record.id, member_id: memberId, role: 'user' };
}
