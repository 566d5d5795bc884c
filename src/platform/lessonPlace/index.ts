import type { LessonPlace } from './types';

const NAME = 'tavo-lesson';

let release: (() => void) | undefined;

/** The browser gives the lock back by itself when the tab is closed, reloaded or crashes. */
export const lessonPlace: LessonPlace = {
  take() {
    if (release) return;
    const over = new Promise<void>((resolve) => {
      release = resolve;
    });
    navigator.locks?.request(NAME, { steal: true }, () => over).catch(() => undefined);
  },
  release() {
    release?.();
    release = undefined;
  },
  async isElsewhere() {
    // Where the browser refuses to tell, it has refused the place, too.
    const { held = [] } = (await navigator.locks?.query().catch(() => undefined)) ?? {};
    return !release && held.some(({ name }) => name === NAME);
  },
};
