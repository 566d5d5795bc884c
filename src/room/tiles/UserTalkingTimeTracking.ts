import { throttled } from '@/core/throttled';
import type { Track } from '@/shell/tracking';
import { TavoTrackingEventName } from '@/shell/tracking/eventNames';

/** Seconds of speech that one tick stands for, and those that make a piece worth sending. */
const TICK = 0.3;
const PIECE = 10;
/** In milliseconds. A smaller piece waits no longer than this. */
const PATIENCE = 30_000;

/** Adds up how long the learner talks, and reports it piece by piece. */
export class UserTalkingTimeTracking {
  room_id = '';
  currentTalkingTime = 0;
  /** To be called whenever the learner is heard. */
  readonly increment = throttled(() => this.tick(), TICK * 1000);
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
    this.currentTalkingTime += TICK;
    if (this.currentTalkingTime >= PIECE) {
      this.send();
      clearTimeout(this.autoTimer);
      this.autoTimer = undefined;
    }
    this.autoTimer ??= setTimeout(() => {
      this.autoTimer = undefined;
      this.send();
    }, PATIENCE);
  }
}
