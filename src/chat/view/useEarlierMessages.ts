import { useRef, useState } from 'react';

import { wait } from '@/core/wait';

import { type ChatViewMessage, keyOf } from '../talk/ChatViewMessage';

/** After a failure the service gets so much time before it is asked again. */
const ASKS_AGAIN_AFTER_MS = 5000;

/** Loads the page before when the learner comes to the oldest message. `loadEarlier` tells whether it could be had. */
export function useEarlierMessages(messages: readonly ChatViewMessage[], loadEarlier: () => Promise<boolean>) {
  const [isLoading, setLoading] = useState(false);
  const asked = useRef<string>(undefined);

  const load = async () => {
    const last = messages.at(-1);
    if (!last || asked.current === keyOf(last)) return;
    asked.current = keyOf(last);
    setLoading(true);
    if (!(await loadEarlier())) {
      await wait(ASKS_AGAIN_AFTER_MS);
      asked.current = undefined;
    }
    setLoading(false);
  };
  return { isLoading, load };
}
