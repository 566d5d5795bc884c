import { Signal } from '../Signal';
import { windowValues } from '../storage/windowValues';
import type { LessonPlace } from './types';

const NAME = 'tavo-lesson';

/** A tab that was only reloaded has mostly taken its place again by then. */
const RETURNS_WITHIN_MS = 3000;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Settles when the learner sees this tab. */
const isSeen = () =>
  new Promise<void>((resolve) => {
    if (document.hidden) document.addEventListener('visibilitychange', () => resolve(), { once: true });
    else resolve();
  });

/**
 * The place is a lock. The browser gives it back by itself when its tab is closed, reloaded or crashes: then another tab
 * takes the lesson up. Whoever gives it up tells the others, and they leave the lesson alone.
 */
export class TabPlace implements LessonPlace {
  readonly inherited = new Signal();

  private otherTabs = new BroadcastChannel(NAME);
  private leave: (() => void) | undefined;
  /** Counts what the tabs say about the place: the last word holds. */
  private word = 0;

  constructor() {
    this.otherTabs.onmessage = ({ data }) => {
      this.word++;
      if (data === 'taken' && !this.leave) this.follow();
    };
    // Noted only while the page goes: a copy of the tab has no right to the place.
    window.addEventListener('pagehide', () => this.leave && windowValues.set(NAME, true));
    const wasHere = windowValues.get(NAME) !== undefined;
    windowValues.remove(NAME);
    void this.isElsewhere().then((isElsewhere) => {
      // Whoever comes back late, as from another site, may find a new lesson in another tab.
      if (isElsewhere) this.follow();
      else if (wasHere) this.take();
    });
  }

  take(): void {
    if (this.leave) return;
    this.word++;
    let leave = () => {};
    const over = new Promise<void>((resolve) => (leave = resolve));
    this.leave = leave;
    const enter = () => {
      // Only now: whoever hears of it earlier would find the place free.
      if (this.leave === leave) this.otherTabs.postMessage('taken');
      return over;
    };
    navigator.locks?.request(NAME, { steal: true }, enter).catch(() => {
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
    return !this.leave && held.some(({ name, mode }) => name === NAME && mode === 'exclusive');
  }

  /** Another tab has the lesson. Browsers without locks, and those that refuse them, can't tell when it is gone. */
  private follow(): void {
    this.inherit(++this.word).catch(() => undefined);
  }

  private async inherit(word: number): Promise<void> {
    // All that wait get a shared lock together, once the other tab is gone: a frozen one among them holds nobody up.
    await navigator.locks.request(NAME, { mode: 'shared' }, () => undefined);
    await wait(RETURNS_WITHIN_MS);
    // Whoever has closed the lesson may think that it is over, and must not be heard from behind other tabs.
    await isSeen();
    if (word !== this.word) return;
    // They look in turn, and only the first finds the place free.
    await navigator.locks.request(`${NAME}-heir`, async () => {
      if ((await this.isElsewhere()) || word !== this.word) return;
      this.take();
      this.inherited.emit();
    });
  }
}
