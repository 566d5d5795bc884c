import type { ReactNode } from 'react';

import { useAppUpdater } from './useAppUpdater';

export function AppUpdatesProvider({ children }: { children: ReactNode }) {
  useAppUpdater({ showDebugInConsole: true });
  return children;
}
