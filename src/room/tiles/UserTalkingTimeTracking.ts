import { throttled } from '@/core/throttled';
import type { Track } from '@/shell/tracking';
import { TavoTrackingEventName } from '@/shell/tracking/eventNames';

/** The speech that one tick stands for, and what makes a piece worth sending. */
const TICK_SECONDS = 0.3;
const PIECE_SECONDS = 10;
/** A smaller piece waits no longer than this. */
const SENDS_WITHIN_MS = 30_000;

/** Adds up how long the learner talks, and reports it piece by piece. */
export class UserTalkingTimeTracking {
  room_id = '';
  currentTalkingTime = 0;
  /** To be called whenever the learner is heard. */
  readonly increment = throttled(() => this.tick(), TICK_SECONDS * 1000);
  private track: Track;
  private autoTimer: ReturnType<typeof setTimeout> | undefined;
  private isOver = false;

  constructor(track: Track) {
    this.track = track;
  }

  send(): void {
    if (this.currentTalkingTime === 0) return;
    const { room_id, currentTalkingTime: seconds } = this;
    this.track(TavoTrackingEventName.USER_TALKING_TIME, { type: 1, room_id, seconds });
    this.currentTalkingTime = 0;
  }

  /** What has not been sent by now is lost. */
  destroy(): void {
    this.isOver = true;
    clearTimeout(this.autoTimer);
  }

  private tick(): void {
    // The last one can come after the end.
    if (this.isOver) return;
    this.currentTalkingTime += TICK_SECONDS;
    if (this.currentTalkingTime >= PIECE_SECONDS) {
      this.send();
      clearTimeout(this.autoTimer);
      this.autoTimer = undefined;
    }
    this.autoTimer ??= setTimeout(() => {
      this.autoTimer = undefined;
      this.send();
    }, SENDS_WITHIN_MS);
  }
}
