import type { ServerChatMessage } from '@/core/model/socialRecords';
import { State } from '@/core/State';
import { throttled } from '@/core/throttled';

/** What comes in a burst is counted at once and drawn together. */
const GATHERS_FOR_MS = 100;
const BETWEEN_TOASTS_MS = 5000;

/** What others write in the lesson's chat while the learner isn't looking at it. */
export class ChatNews {
  readonly count = new State(0);
  /** What a toast tells: the newest one, and not each of many. */
  readonly newMessage = new State<ServerChatMessage | undefined>(undefined);
  private isWatched = false;
  private unseen = 0;
  private latest: ServerChatMessage | undefined;

  /** The chat is on the screen, or no longer. */
  watch(isWatched: boolean): void {
    this.isWatched = isWatched;
    if (isWatched) this.clear();
  }

  add(message: ServerChatMessage): void {
    if (this.isWatched) return;
    this.unseen++;
    this.latest = message;
    this.tellCount();
    this.tellMessage();
  }

  clear = (): void => {
    this.unseen = 0;
    this.latest = undefined;
    this.count.set(0);
    this.newMessage.set(undefined);
  };

  private tellCount = throttled(() => this.count.set(this.unseen), GATHERS_FOR_MS);

  private tellMessage = throttled(() => {
    if (this.latest) this.newMessage.set(this.latest);
    this.latest = undefined;
  }, BETWEEN_TOASTS_MS);
}
