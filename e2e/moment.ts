import type { BrowserContext } from '@playwright/test';

/** In the middle of a morning, in the middle of a week and of a month. */
const USUAL = '2027-03-10T09:30';

const RealDate = Date;
const begin = new RealDate(process.env.AT ?? USUAL).getTime();
if (Number.isNaN(begin)) throw new Error(`AT is no moment: ${process.env.AT}. It looks like ${USUAL}.`);

let ahead = 0;

/** The same class with another clock. Pages run it, too, so it knows nothing of this file. */
const withClockAhead = (Real: DateConstructor, by: number): DateConstructor =>
  new Proxy(Real, {
    apply: () => new Real(Real.now() + by).toString(),
    construct: (_, given, target) => Reflect.construct(Real, given.length > 0 ? given : [Real.now() + by], target),
    get: (_, name) => (name === 'now' ? () => Real.now() + by : Reflect.get(Real, name)),
  });

/** From now on it is the journeys' moment here, and so for the local service. */
export function beginMoment(): void {
  ahead = begin - RealDate.now();
  globalThis.Date = withClockAhead(RealDate, ahead);
}

// A trace begins before its test, and lays the pages beside the steps by this clock.
if (process.env.TEST_WORKER_INDEX) beginMoment();

/** All pages of this context have the same time as the service. */
export const shareMoment = (context: BrowserContext): Promise<unknown> =>
  context.addInitScript(`globalThis.Date = (${String(withClockAhead)})(Date, ${ahead})`);
