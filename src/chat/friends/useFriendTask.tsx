import { type ReactElement, useState } from 'react';

import { useTask } from '@/core/useTask';
import { TapShield } from '@/ui';

interface FriendTask {
  isBusy: boolean;
  run: (work: () => Promise<void>) => void;
  /** Stands beside the buttons. */
  shield: ReactElement;
}

/** For buttons that give way to others when they have done their work: a second tap isn't meant for those. */
export function useFriendTask(): FriendTask {
  const [done, setDone] = useState(0);
  const { isBusy, run } = useTask(async (work: () => Promise<void>) => {
    await work();
    setDone((count) => count + 1);
  });
  return { isBusy, run: (work) => void run(work), shield: <TapShield of={done} /> };
}
