import { useEffect } from 'react';

import { useIsAuthorized } from '@/core/store/accessors';
import { persistMem, useAppDispatch } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import { appState } from '@/platform/appState';

/** Keeps the learner's record fresh, and what is known safe, as the app comes and goes. */
export function useAppState(): void {
  const dispatch = useAppDispatch();
  const isAuthorized = useIsAuthorized();
  useEffect(() => {
    if (isAuthorized) void dispatch(fetchUserMeAction());
    return appState.listen((isActive) => {
      if (!isActive) persistMem();
      else if (isAuthorized) void dispatch(fetchUserMeAction());
    });
  }, [dispatch, isAuthorized]);
}
