import type { ReactNode } from 'react';

import { WalkthroughProvider } from '@/ui/walkthrough';

/** Around the tabs of learners from abroad: their home can lead them through it. */
export const GlobalTooltipProvider = ({ children }: { children: ReactNode }) => (
  <WalkthroughProvider hint="START">{children}</WalkthroughProvider>
);
