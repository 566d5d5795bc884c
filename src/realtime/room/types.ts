import type { TeacherToRate } from '@/core/model/afterLessonRecords';
import type { Id } from '@/core/model/Id';
import type { RoomCredential, RoomRecord } from '@/core/model/roomRecords';

/** Stays to be seen when it is over. */
interface Lesson {
  room: RoomRecord;
  slideURL?: string;
  credential?: RoomCredential;
}

export interface Ending {
  /** The learner has not left: the service knows the room no more, or the lesson goes on elsewhere. */
  closedRoomReason?: { reason: 307 | 'elsewhere'; roomId?: string; info?: TeacherToRate };
  /** The learner has chosen to go, and is on the way out. */
  isLeaving?: boolean;
}

/** What a state doesn't have. Screens may ask for it all the same. */
type No<Part> = { [Field in keyof Part]?: undefined };

export type RoomState =
  /** A request may start. */
  | ({ currentState: 'idle' } & No<Lesson & Ending>)
  /** The service looks for a teacher. */
  | ({ currentState: 'searching' } & No<Lesson & Ending>)
  /** A call rings that was found by asking. Those that are pushed ring without it. */
  | ({ currentState: 'calling' } & No<Lesson & Ending>)
  /** The channel is joined, the room's screen open. */
  | ({ currentState: 'joined' } & Lesson & No<Ending>)
  /** A search or a lesson has ended; the next one can start in a moment. */
  | ({ currentState: 'closed' } & (Lesson | No<Lesson>) & Ending);

/** What screens see of the room; a new value with every change. `isSynced`: the service has been asked for it. */
export type RoomSnapshot = RoomState & { isSynced: boolean };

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
