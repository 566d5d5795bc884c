import type { useMQTT } from '@/realtime';

const topicOf = (roomId: string) => `community-room-lobby-updated/${roomId}/#`;

/** The list has to rest so long: rooms that are only scrolled past aren't worth a subscription. */
const RESTS_FOR_MS = 3000;

/** Subscribes to who comes and goes in the rooms on screen, and in no others. */
export class RoomWatch {
  private channel: Pick<ReturnType<typeof useMQTT>, 'subscribe' | 'unsubscribe'>;
  private watched: ReadonlySet<string> = new Set();
  private rest?: ReturnType<typeof setTimeout>;

  constructor(channel: Pick<ReturnType<typeof useMQTT>, 'subscribe' | 'unsubscribe'>) {
    this.channel = channel;
  }

  see(roomIds: readonly string[]): void {
    clearTimeout(this.rest);
    // The list is empty for a moment when its tab changes, or another page opens.
    if (roomIds.length > 0) this.rest = setTimeout(() => this.watch(new Set(roomIds)), RESTS_FOR_MS);
  }

  end(): void {
    clearTimeout(this.rest);
    this.watch(new Set());
  }

  private watch(rooms: ReadonlySet<string>): void {
    for (const id of this.watched) if (!rooms.has(id)) this.channel.unsubscribe(topicOf(id));
    for (const id of rooms) if (!this.watched.has(id)) this.channel.subscribe(topicOf(id));
    this.watched = rooms;
  }
}
