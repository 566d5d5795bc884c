import { createListenerMiddleware, isAsyncThunkAction, isFulfilled, isPending, type Middleware } from '@reduxjs/toolkit';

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

/** What the device asks for whoever is signed in. */
const DEVICE_ACTIONS = /^(\/sync-config|sticker|level|config\/countries|region)\//;

/** What an answer is about the learner: the record comes with a change of the profile, too. */
const subjectOf = (type: string): string | undefined =>
  type.startsWith('user/') ? type.replace('update-profile', 'me') : undefined;

const PROFILE_SAVED = 'user/update-profile/fulfilled';
const MISSING_INFORMATION = 'user/missing-information/fulfilled';

/**
 * An answer to a question of an earlier session changes nothing: it may belong to somebody else. Nor does what was known
 * of the learner before a newer question, once that one has been answered.
 */
export const dropLateAnswers: Middleware = () => {
  let questions = 0;
  const asked = new Map<string, { session: number; place: number }>();
  const answered = new Map<string, number>();

  const isOvertaken = (type: string, place: number): boolean => {
    const subject = subjectOf(type);
    if (!subject) return false;
    if (place < (answered.get(subject) ?? 0)) return true;
    answered.set(subject, place);
    // What was missing before a profile was saved may be there now.
    if (type === PROFILE_SAVED) answered.set(MISSING_INFORMATION, questions + 1);
    return false;
  };

  return (next) => (action) => {
    if (!isAsyncThunkAction(action) || DEVICE_ACTIONS.test(action.type)) return next(action);
    const { requestId } = action.meta;
    if (isPending(action)) {
      asked.set(requestId, { session: session.number, place: ++questions });
      return next(action);
    }
    const question = asked.get(requestId);
    asked.delete(requestId);
    const isLate =
      question?.session !== session.number || (isFulfilled(action) && isOvertaken(action.type, question.place));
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
