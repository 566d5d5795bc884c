import { createContext, type ReactNode, useContext, useState } from 'react';

import { Walkthrough } from './Walkthrough';

/** Without a provider nothing is ever shown. */
const WalkthroughContext = createContext(new Walkthrough());

export const useWalkthrough = (): Walkthrough => useContext(WalkthroughContext);

interface WalkthroughProviderProps {
  /** Stands at every stop but the first. */
  hint: string;
  children: ReactNode;
}

/**
 * For the pages through which somebody is led. What is pointed at stands in a `WalkthroughStep`. The page that begins
 * it also holds the `WalkthroughOverlay`, so that nobody else has to load that.
 */
export function WalkthroughProvider({ hint, children }: WalkthroughProviderProps) {
  const [walkthrough] = useState(() => new Walkthrough(hint));
  return <WalkthroughContext value={walkthrough}>{children}</WalkthroughContext>;
}
