import { combineReducers, configureStore, isAnyOf, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { onChangeElsewhere } from '@/platform/storage';

import { clearQueries } from '../queries/clearQueries';
import { session } from '../session/session';
import { throttled } from '../throttled';
import { authSlice } from './authSlice';
import { configSlice } from './configSlice';
import { groupTalkSlice } from './groupTalk/groupTalkSlice';
import { dropLateAnswers } from './lateAnswers';
import { effects, observeFailures, throwMiddleware } from './middleware';
import { navigationSlice } from './navigationSlice';
import { noteSlice } from './noteSlice';
import { restoreState, saveState } from './persistence';
import { relationSlice } from './relationSlice';
import { setUpTrialLessonSlice } from './trialLessonSlice';
import { logoutAction, UserActions, userSlice } from './userSlice';

const SAVES_EVERY_MS = 5000;

const slices = combineReducers({
  [navigationSlice.name]: navigationSlice.reducer,
  [userSlice.name]: userSlice.reducer,
  [configSlice.name]: configSlice.reducer,
  [relationSlice.name]: relationSlice.reducer,
  [groupTalkSlice.name]: groupTalkSlice.reducer,
  [setUpTrialLessonSlice.name]: setUpTrialLessonSlice.reducer,
  [authSlice.name]: authSlice.reducer,
  [noteSlice.name]: noteSlice.reducer,
});

export type RootState = ReturnType<typeof slices>;

const leavesAuthorized = (action: unknown): action is ReturnType<typeof UserActions.updateAuth> =>
  UserActions.updateAuth.match(action) && action.payload !== 'authorized';

/** Every way in which a learner's session ends. */
const isSessionEnd = isAnyOf(UserActions.logout, logoutAction.fulfilled, logoutAction.rejected, leavesAuthorized);

/** What belongs to the device outlives the learner's session; every other slice starts anew. */
function ofDevice({ NavigationState, configure, AUTH, USER }: RootState): Partial<RootState> {
  const { lang, isGlobalIP, isSynced } = USER;
  return { NavigationState, configure, AUTH, USER: { ...userSlice.getInitialState(), lang, isGlobalIP, isSynced } };
}

function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  const before = state && isSessionEnd(action) ? (ofDevice(state) as RootState) : state;
  return slices(before, action);
}

export const store = configureStore({
  reducer: rootReducer,
  preloadedState: restoreState() as RootState | undefined,
  middleware: (defaults) =>
    defaults().prepend(observeFailures).concat(throwMiddleware, dropLateAnswers, effects.middleware),
});

export type AppDispatch = typeof store.dispatch;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

export const persistMem = (): void => saveState(store.getState());

store.subscribe(throttled(persistMem, SAVES_EVERY_MS));

/** Another tab, or the app after a crash, finds the learner signed in from the first moment. */
effects.startListening({ actionCreator: UserActions.updateAuth, effect: persistMem });

/** Signing out drops all fetched lists at its start, however the request ends. */
effects.startListening({ actionCreator: logoutAction.pending, effect: clearQueries });

effects.startListening({
  matcher: isSessionEnd,
  effect: () => {
    session.end();
    persistMem();
  },
});

/** A session that has ended in another window ends here, too. */
export function followOtherWindows(): void {
  if (session.isLost()) store.dispatch(UserActions.logout());
}

onChangeElsewhere(followOtherWindows);
