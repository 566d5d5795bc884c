import { type ReactNode, useEffect, useState } from 'react';

import { api } from '@/core/api';
import { accepted } from '@/core/http';
import { lazyView } from '@/ui/lazyView';

const ForceUpdateView = lazyView(() => import('./ForceUpdateView'));

async function onFetchAppVersion(): Promise<boolean> {
  try {
    return accepted(await api.common.appVersion())?.version_information?.force === true;
  } catch (error) {
    console.warn('FETCH APP VERSION ERROR', error);
    return false;
  }
}

/** Covers the app when the service no longer speaks with this version of it. */
export function AppVersionProvider({ children }: { children: ReactNode }) {
  // The tree of the first drawing stays: it follows its own services, not the component above.
  const [tree] = useState(children);
  const [isForced, setForced] = useState(false);
  useEffect(() => void onFetchAppVersion().then(setForced), []);
  return (
    <>
      {tree}
      {isForced && <ForceUpdateView />}
    </>
  );
}
