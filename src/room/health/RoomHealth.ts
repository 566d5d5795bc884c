import type { State } from '@/core/State';
import type { RoomOperations, RoomSnapshot } from '@/realtime/room/types';

interface RoomHealthRecord {
  /** The voice channel. */
  agora: boolean;
  mic: boolean;
  cam: boolean;
  room_id: string;
  /** The service's events. */
  socket: boolean;
}

interface RoomHealthNeighbours {
  room: { snapshot: State<RoomSnapshot> } & Pick<RoomOperations, 'sync'>;
  media: { isJoined: State<boolean>; isMuted: State<boolean> };
  /** 0 stands for the learner's own. */
  cameras: State<readonly number[]>;
  isConnected: () => boolean;
  tell: (record: RoomHealthRecord) => void;
}

const REPORTS_EVERY_MS = 30_000;
const REPAIRS_EVERY_MS = 15_000;

/** While the room is on screen it reports how the lesson is doing, and brings back a voice channel that is missing. */
export class RoomHealth {
  private neighbours: RoomHealthNeighbours;
  private wasJoined = false;
  private repairs: ReturnType<typeof setInterval> | undefined;

  constructor(neighbours: RoomHealthNeighbours) {
    this.neighbours = neighbours;
  }

  /** Returns the end. */
  start(): () => void {
    const { room, media } = this.neighbours;
    const reports = setInterval(() => this.report(), REPORTS_EVERY_MS);
    const removals = [room.snapshot, media.isJoined].map((state) => state.subscribe(() => this.follow()));
    this.follow();
    return () => {
      clearInterval(reports);
      for (const remove of removals) remove();
      this.repair(false);
      this.wasJoined = false;
    };
  }

  private follow(): void {
    const { room, media } = this.neighbours;
    const isJoined = room.snapshot.get().currentState === 'joined';
    if (isJoined && !this.wasJoined) this.report();
    this.wasJoined = isJoined;
    this.repair(isJoined && !media.isJoined.get());
  }

  /** The service knows the room and its channel: each sync joins it again. */
  private repair(isNeeded: boolean): void {
    if (isNeeded === (this.repairs !== undefined)) return;
    clearInterval(this.repairs);
    this.repairs = isNeeded
      ? setInterval(() => void this.neighbours.room.sync().catch(() => undefined), REPAIRS_EVERY_MS)
      : undefined;
  }

  private report(): void {
    const { room, media, cameras, isConnected, tell } = this.neighbours;
    tell({
      agora: media.isJoined.get(),
      mic: !media.isMuted.get(),
      cam: cameras.get().includes(0),
      room_id: room.snapshot.get().room?.id ?? '',
      socket: isConnected(),
    });
  }
}
