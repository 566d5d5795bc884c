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
    const { held = [] } = (await navigator.locks?.query()) ?? {};
    return !release && held.some(({ name }) => name === NAME);
  },
};
