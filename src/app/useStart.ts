import { useEffect, useState } from 'react';

import { useIsAuthorized } from '@/core/store/accessors';
import { fetchAllSticker, fetchCountries, fetchLevel, syncRemoteConfig } from '@/core/store/configSlice';
import { persistMem, useAppDispatch, useAppSelector } from '@/core/store/store';
import { fetchMissingInformationAction, fetchRegionAction, fetchUserMeAction } from '@/core/store/userSlice';
import { appChangeLanguage } from '@/i18n';
import { appState } from '@/platform/appState';
import { device } from '@/platform/device';

/** The configuration is waited for no longer than this. */
const PATIENCE = 3000;

/** The learner's language, or the device's. */
function useLanguage(): void {
  const lang = useAppSelector((state) => state.USER.lang);
  useEffect(() => appChangeLanguage(lang || device.localeTag), [lang]);
}

/** Keeps the learner's record fresh, and what is known safe, as the app comes and goes. */
function useAppState(): void {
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

/** The app's first requests. Tells when the first screen may show, and whether the configuration came. */
export function useStart(): { isReady: boolean; isConfigured: boolean } {
  const dispatch = useAppDispatch();
  const [isReady, setReady] = useState(false);
  const [isConfigured, setConfigured] = useState(false);
  const [startsAuthorized] = useState(useIsAuthorized());
  useLanguage();
  useAppState();

  useEffect(() => {
    void dispatch(fetchRegionAction());
    if (startsAuthorized) void dispatch(fetchMissingInformationAction());
    dispatch(syncRemoteConfig())
      .unwrap()
      .then(() => setConfigured(true))
      .catch(() => undefined)
      .finally(() => setReady(true));
    void dispatch(fetchCountries());
    void dispatch(fetchLevel());
    void dispatch(fetchAllSticker());
    const timer = setTimeout(() => setReady(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [dispatch, startsAuthorized]);

  return { isReady, isConfigured };
}
