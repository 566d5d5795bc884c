import { isAsyncThunkAction, isFulfilled, isPending, type Middleware, type UnknownAction } from '@reduxjs/toolkit';

import { type Envelope, isSuccess } from '../http';
import type { Newest } from '../Newest';
import { session } from '../session/session';

/** What a late answer may do. Unless said, it changes nothing in another session: it may belong to somebody else. */
export interface Late {
  /** Asked for the device: the answer counts whoever is signed in by then. */
  forDevice?: boolean;
  /** An answer doesn't count after that to a newer question, nor after `withdraw`. */
  newest?: Newest;
}

/** Whether the answer to a request still counts. */
const questions = new Map<string, (answer: UnknownAction) => boolean>();

/** A refusal tells nothing: what an older question brings is as good as any. */
const isTelling = (answer: UnknownAction): boolean =>
  isFulfilled(answer) && isSuccess(answer.payload as Envelope<unknown>);

export function noteQuestion(requestId: string, { forDevice, newest }: Late): void {
  if (forDevice) return;
  const { number } = session;
  const isNewest = newest?.ask();
  questions.set(requestId, (answer) => number === session.number && (!isNewest || !isTelling(answer) || isNewest()));
}

export const dropLateAnswers: Middleware = () => (next) => (action) => {
  if (!isAsyncThunkAction(action) || isPending(action)) return next(action);
  const counts = questions.get(action.meta.requestId);
  questions.delete(action.meta.requestId);
  return !counts || counts(action) ? next(action) : action;
};
