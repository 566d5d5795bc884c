import { createAsyncThunk, type UnknownAction } from '@reduxjs/toolkit';

import { isRefusal, isSessionOver } from '../http';
import { type Late, noteQuestion } from './lateAnswers';

/** Of a failure only these reach the store: its code does not. */
export interface FailureRecord {
  name?: string;
  message?: string;
  /** The service has said no. Otherwise it may have done what was asked, and only the answer been lost. */
  isRefusal?: boolean;
}

export interface Store {
  getState: () => unknown;
}

/**
 * A store action around one call of the service. `await dispatch(action(…))` raises whatever went wrong, as the call itself
 * would; `.unwrap()` is only for the reply. `late` says what a late answer may do.
 */
export const asyncAction = <Result, Argument = void>(
  type: string,
  operation: (argument: Argument, store: Store) => Promise<Result>,
  late: Late = {},
) =>
  createAsyncThunk<Result, Argument, { serializedErrorType: FailureRecord }>(
    type,
    (argument, { getState, requestId }) => {
      noteQuestion(requestId, late);
      // No more than that: a `write` knows the same again by all that it is called with.
      return operation(argument, { getState });
    },
    {
      serializeError: (error) => {
        const { name, message } = error as Error;
        return { name, message, isRefusal: isRefusal(error) };
      },
    },
  );

type Failed = UnknownAction & { error: FailureRecord };
type AsyncAction = { rejected: { match: (action: UnknownAction) => boolean } };

/** Matches what the learner is to read: the failure of any of these actions, unless only the session was over. */
export const hasFailed =
  (...actions: AsyncAction[]) =>
  (action: UnknownAction): action is Failed =>
    actions.some(({ rejected }) => rejected.match(action)) && !isSessionOver((action as Failed).error);
