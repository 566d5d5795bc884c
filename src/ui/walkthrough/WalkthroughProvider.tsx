import { createContext, type ReactNode, useContext, useState } from 'react';

import { useStateOf } from '@/core/State';

import { lazyView } from '../lazyView';
import { Walkthrough } from './Walkthrough';

const WalkthroughOverlay = lazyView(() => import('./WalkthroughOverlay'));

/** Without a provider nothing is ever shown. */
const WalkthroughContext = createContext(new Walkthrough());

export const useWalkthrough = (): Walkthrough => useContext(WalkthroughContext);

interface WalkthroughProviderProps {
  /** Stands at every stop but the first. */
  hint: string;
  children: ReactNode;
}

/** For the pages through which somebody is led. What is pointed at stands in a `WalkthroughStep`. */
export function WalkthroughProvider({ hint, children }: WalkthroughProviderProps) {
  const [walkthrough] = useState(() => new Walkthrough());
  const isNeeded = useStateOf(walkthrough.stops).length > 0;
  return (
    <WalkthroughContext value={walkthrough}>
      {children}
      {isNeeded && <WalkthroughOverlay walkthrough={walkthrough} hint={hint} />}
    </WalkthroughContext>
  );
}
