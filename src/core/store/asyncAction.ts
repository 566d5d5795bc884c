import { createAsyncThunk, type UnknownAction } from '@reduxjs/toolkit';

import { isRefusal, isSessionOver } from '../http';

/** Of a failure only these reach the store: its code does not. */
export interface FailureRecord {
  name?: string;
  message?: string;
  /** The service has said no. Otherwise it may have done what was asked, and only the answer been lost. */
  isRefusal?: boolean;
}

/**
 * A store action around one call of the service. `await dispatch(action(…))` raises whatever went wrong, as the call itself
 * would; `.unwrap()` is only for the reply.
 */
export const asyncAction = <Result, Argument = void>(
  type: string,
  operation: (argument: Argument, store: { getState: () => unknown }) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, { serializedErrorType: FailureRecord }>(type, operation, {
    serializeError: (error) => {
      const { name, message } = error as Error;
      return { name, message, isRefusal: isRefusal(error) };
    },
  });

type Failed = UnknownAction & { error: FailureRecord };
type AsyncAction = { rejected: { match: (action: UnknownAction) => boolean } };

/** Matches what the learner is to read: the failure of any of these actions, unless only the session was over. */
export const hasFailed =
  (...actions: AsyncAction[]) =>
  (action: UnknownAction): action is Failed =>
    actions.some(({ rejected }) => rejected.match(action)) && !isSessionOver((action as Failed).error);
