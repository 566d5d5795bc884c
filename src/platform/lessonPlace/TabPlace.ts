import { Signal } from '../Signal';
import type { LessonPlace } from './types';

const NAME = 'tavo-lesson';

/** A tab that was only reloaded has mostly taken its place again by then. */
const RETURNS_WITHIN_MS = 3000;
/** So much longer a tab in the background leaves the lesson to one that the learner sees. */
const HIDDEN_WAITS_MS = 2000;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * The place is a lock. The browser gives it back by itself when its tab is closed, reloaded or crashes: then another tab
 * takes the lesson up. Whoever gives it up tells the others, and they leave the lesson alone.
 */
export class TabPlace implements LessonPlace {
  readonly inherited = new Signal();

  private otherTabs = new BroadcastChannel(NAME);
  private leave: (() => void) | undefined;
  /** Another tab has the lesson, and has not given it up. */
  private isHeir = false;
  private isWaiting = false;

  constructor() {
    this.otherTabs.onmessage = ({ data }) => {
      if (data === 'released') this.isHeir = false;
      else if (!this.leave) this.follow();
    };
    // Noted only while the page goes: a copy of the tab has no right to the place.
    window.addEventListener('pagehide', () => this.leave && sessionStorage.setItem(NAME, 'here'));
    const wasHere = sessionStorage.getItem(NAME) !== null;
    sessionStorage.removeItem(NAME);
    if (wasHere) this.take();
    else void this.isElsewhere().then((isElsewhere) => isElsewhere && this.follow());
  }

  take(): void {
    if (this.leave) return;
    this.isHeir = false;
    this.otherTabs.postMessage('taken');
    let leave = () => {};
    const over = new Promise<void>((resolve) => (leave = resolve));
    this.leave = leave;
    navigator.locks
      ?.request(NAME, { steal: true }, () => over)
      .catch(() => {
        if (this.leave !== leave) return;
        this.leave = undefined;
        this.follow();
      });
  }

  release(): void {
    if (!this.leave) return;
    this.otherTabs.postMessage('released');
    this.leave();
    this.leave = undefined;
  }

  async isElsewhere(): Promise<boolean> {
    const { held = [] } = (await navigator.locks?.query().catch(() => undefined)) ?? {};
    return !this.leave && held.some(({ name }) => name === NAME);
  }

  private follow(): void {
    this.isHeir = true;
    if (this.isWaiting) return;
    this.isWaiting = true;
    void this.inherit()
      // Browsers without locks, and those that refuse them, can't tell who has the lesson.
      .catch(() => undefined)
      .finally(() => (this.isWaiting = false));
  }

  private async inherit(): Promise<void> {
    while (this.isHeir) {
      // Its turn comes when the tab with the lesson is gone.
      await navigator.locks.request(NAME, () => undefined).catch(() => undefined);
      await wait(RETURNS_WITHIN_MS);
      if (document.hidden) await wait(HIDDEN_WAITS_MS);
      if (!this.isHeir) return;
      // Of several tabs the first one gets it.
      await navigator.locks.request(NAME, { ifAvailable: true }, (lock) => {
        if (!lock) return;
        this.take();
        this.inherited.emit();
      });
    }
  }
}
