import type { MQTTTopic } from '@/realtime';
import type { Payload } from '@/realtime/mqtt/payloads';
import type { RoomSnapshot } from '@/realtime/room/types';

type ClosedEvent = Payload<typeof MQTTTopic.roomClosed>;

export interface RoomEndInfo {
  /** The service's own words. */
  reason?: ClosedEvent['reason'];
  reasonCode: string;
  roomId: string;
  /** The teacher whom the learner is asked to rate. */
  rateModData?: ClosedEvent['need_rate_mod'];
}

/** Why the lesson is over; undefined while it goes on, and for a learner who has chosen to leave. */
export function roomEndInfo(
  { currentState, isLeaving, closedRoomReason }: Partial<RoomSnapshot>,
  event: ClosedEvent | undefined,
): RoomEndInfo | undefined {
  if (event) {
    const { id, reason, reason_code, need_rate_mod } = event;
    return { reason, reasonCode: reason_code, roomId: id, rateModData: need_rate_mod };
  }
  if (currentState !== 'closed' || isLeaving) return undefined;
  // Of a lesson that the service found gone nobody tells more.
  return { reasonCode: closedRoomReason?.reason === 'elsewhere' ? 'elsewhere' : '', roomId: '' };
}
