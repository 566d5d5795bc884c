import type { RoomCredential, RoomRecord } from '@/core/model/roomRecords';

/** What leaving means for the learner. */
export const LeaveRoomType = { RUNNING: 0, PENDING: 1, LISTEN: 2, BOOKING: 3 } as const;
export type LeaveRoomType = (typeof LeaveRoomType)[keyof typeof LeaveRoomType];

const BOOKED = 2;
const UNDER_WAY = 1;

export function leaveRoomType(
  room: Pick<RoomRecord, 'type' | 'status'> | undefined,
  credential: Pick<RoomCredential, 'role'> | undefined,
): LeaveRoomType {
  if (room?.type === BOOKED) return LeaveRoomType.BOOKING;
  if (credential && credential.role !== 'user') return LeaveRoomType.LISTEN;
  return room?.status === UNDER_WAY ? LeaveRoomType.RUNNING : LeaveRoomType.PENDING;
}

/** For how long the next lesson is closed to somebody who left; empty when the configuration doesn't say. */
export function lockTime(configured: string | undefined): string {
  const seconds = Number(configured || undefined);
  return Number.isNaN(seconds) ? '' : `${seconds}s`;
}
