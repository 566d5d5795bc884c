import type { RoomMember } from '@/core/model/roomRecords';

/** What the teacher lets the learner do. As long as nobody has told who is in the room, nothing is forbidden. */
export function ownRights(members: readonly RoomMember[] = [], userId?: number) {
  const own = members.find(({ id }) => id === userId);
  return {
    /** The microphone is open only while its button is held. */
    isHoldToTalk: own?.restricted_talking ?? false,
    isCameraAllowed: own?.allow_camera ?? members.length === 0,
  };
}
