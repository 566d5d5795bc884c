import { windowValues } from '../storage/windowValues';

const KEY = 'frame-pages';

/**
 * Pages that a frame has gone through lie in the history. A reload ends the frame but leaves them there, where the back
 * key would seem to do nothing.
 */
export const framePages = {
  /** Notes how many there are, while the app's page goes. */
  leave: (count: number): void => windowValues.set(KEY, count),

  /** Back to where the frame was opened. */
  skip(): void {
    const count = Number(windowValues.get(KEY));
    windowValues.remove(KEY);
    if (count > 0) history.go(-count);
  },
};
