import { createListenerMiddleware, type Middleware } from '@reduxjs/toolkit';

/** A failed action first changes the state, then raises its failure to whoever awaits it. */
export const throwMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  const { error } = action as { error?: unknown };
  if (error) throw error;
  return result;
};

const isPromise = (result: unknown): result is Promise<unknown> =>
  typeof (result as Partial<Promise<unknown>> | undefined)?.catch === 'function';

/** A failure that nobody awaits is no crash. React Native may have promises of its own, which are no `Promise` here. */
export const observeFailures: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (isPromise(result)) result.catch(() => undefined);
  return result;
};

/** Where slices and screens attach what an action sets off outside the state. */
export const effects = createListenerMiddleware();
