const NAME = 'tavo-renewal';

/** Settles once it is this tab's turn, with what ends it. */
const takeTurn = (options: LockOptions): Promise<() => void> =>
  new Promise((begin, fail) => {
    navigator.locks.request(NAME, options, () => new Promise<void>((end) => begin(end))).catch(fail);
  });

/**
 * Only one tab at a time does this work. The browser ends the turn of a tab that is closed, but not of a frozen one: who
 * has waited for `longestMs` takes it away.
 */
export async function inTurn(work: () => Promise<void>, longestMs: number): Promise<void> {
  const end = await takeTurn({ signal: AbortSignal.timeout(longestMs) })
    .catch(() => takeTurn({ steal: true }))
    // Over plain http there are no turns, and some browsers refuse them: nobody waits then.
    .catch(() => undefined);
  try {
    await work();
  } finally {
    end?.();
  }
}
