/** By how many milliseconds the service's clock is ahead. Unknown until an answer has told the time. */
let ahead: number | undefined;

/** The time at the service, by its answers: the device's own clock may be wrong. */
export const serviceClock = {
  /** Milliseconds since 1970. Until the service has told the time it is the device's. */
  now: (): number => Date.now() + (ahead ?? 0),

  /** Whether a moment has passed, in seconds since 1970. Never by the device's clock alone. */
  hasPassed: (seconds: number): boolean => ahead !== undefined && seconds * 1000 <= serviceClock.now(),

  /**
   * Takes the headers of an answer, and when it was asked for. Browsers hide the date of a service at another address,
   * unless that shows it.
   */
  set(headers: string, askedAt = Date.now()): void {
    const time = Date.parse(/^date: *(.+)$/im.exec(headers)?.[1] ?? '');
    if (Number.isNaN(time)) return;
    // The date has whole seconds and was written at some time between question and answer: the truth lies between these
    // two. What is known stays as long as it can be true, else every answer would move all countdowns a little.
    const least = time - Date.now();
    const most = time + 1000 - askedAt;
    ahead = Math.min(Math.max(ahead ?? least, least), most);
  },
};
