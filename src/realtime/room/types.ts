import type { Id } from '@/core/model/Id';
import type { RoomCredential, RoomRecord } from '@/core/model/roomRecords';

/**
 * - idle: no room; a request may start
 * - searching: the service looks for a teacher
 * - calling: a lesson rings on this device
 * - joined: in a room, its channel joined, its screen open
 * - closed: the room was left, ended or failed; the next one can start in a moment
 */
type RoomState = 'idle' | 'searching' | 'calling' | 'joined' | 'closed';

/** Why a room is over that the learner did not leave. */
interface ClosedRoomReason {
  /** The service knows it no more, or it goes on on another device. */
  reason: 307 | 'elsewhere';
  roomId?: string;
  /** The teacher whom the learner is asked to rate. */
  info?: { id: number; name: string; avatar: string };
}

/** What screens see of the room; a new value with every change. */
export interface RoomSnapshot {
  currentState: RoomState;
  room?: RoomRecord;
  slideURL?: string;
  credential?: RoomCredential;
  /** True once the service has been asked for the current room. */
  isSynced: boolean;
  closedRoomReason?: ClosedRoomReason;
  /** The learner has chosen to go, and is on the way out. */
  isLeaving?: boolean;
}

export interface RoomRequestFields {
  moderator_id?: number;
  role: 'user';
  schedule_id?: Id;
  roadmap_id?: Id;
  topic_hash_tag_id?: Id;
}

export interface RoomOperations {
  /** Asks for a lesson. Does nothing outside "idle"; raises when the service refuses. */
  onRequestJoin(fields: RoomRequestFields, hashtagId?: Id): Promise<void>;
  onCancelSearch(): void;
  /** Accepts the room of a lesson and joins it; raises when that fails. */
  onAccept(roomId: string): Promise<void>;
  onReject(roomId: string): void;
  /** Closes the room on this device; with `leave` the service is told and the popups of a left lesson follow. */
  onCloseRoom(leave: boolean): Promise<void>;
  /** The service has ended the room: leaves the channel and keeps the record for the end view. */
  prepareForClosed(): void;
  /** Back to "idle", when the room's screen goes away. */
  reset(): void;
  /** Asks the service for the current room and joins it when there is one. Raises when the request fails. */
  sync(): Promise<void>;
}

/** `useRoom()`: the snapshot, what follows from it, and the operations. */
export type UseRoom = RoomSnapshot & RoomOperations & { isWaitingMod: boolean };
