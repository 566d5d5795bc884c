const KEY = 'tavo:frame-pages';

/**
 * Pages that a frame has gone through lie in the history. A reload ends the frame but leaves them there, where the back
 * key would seem to do nothing.
 */
export const framePages = {
  /** Notes how many there are, while the app's page goes. */
  leave: (count: number): void => sessionStorage.setItem(KEY, String(count)),

  /** Back to where the frame was opened. */
  skip(): void {
    const count = Number(sessionStorage.getItem(KEY));
    sessionStorage.removeItem(KEY);
    if (count > 0) history.go(-count);
  },
};
