import { createListenerMiddleware, isAsyncThunkAction, isPending, type Middleware } from '@reduxjs/toolkit';

import { clearQueries } from '../queries/clearQueries';
import { session } from '../session/session';

/** A failed action first changes the state, then raises its failure to whoever awaits it. */
export const throwMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  const { error } = action as { error?: unknown };
  if (error) throw error;
  return result;
};

/** A failure that nobody awaits is no crash. */
export const observeFailures: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (result instanceof Promise) result.catch(() => undefined);
  return result;
};

/** What the device asks for whoever is signed in, and what somebody asks who is about to sign in. */
const DEVICE_ACTIONS = /^(\/sync-config|sticker|level|config\/countries|region|auth\/[\w-]+)\//;

/** An answer to a question of an earlier session changes nothing: it may belong to somebody else. */
export const dropLateAnswers: Middleware = () => {
  const asked = new Map<string, number>();
  return (next) => (action) => {
    if (!isAsyncThunkAction(action) || DEVICE_ACTIONS.test(action.type)) return next(action);
    const { requestId } = action.meta;
    if (isPending(action)) {
      asked.set(requestId, session.number);
      return next(action);
    }
    const isLate = asked.get(requestId) !== session.number;
    asked.delete(requestId);
    return isLate ? action : next(action);
  };
};

/** Signing out drops all fetched lists at its start, however the request ends. */
export const resetQueries: Middleware = () => (next) => (action) => {
  if ((action as { type?: string }).type === 'user/logout/pending') clearQueries();
  return next(action);
};

/** Where slices and screens attach what an action sets off outside the state. */
export const effects = createListenerMiddleware();
