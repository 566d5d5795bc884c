import { useRef, useState } from 'react';

import { wait } from '@/core/wait';

import { type ChatViewMessage, keyOf } from '../talk/ChatViewMessage';

/** When nothing has come, the same message may ask again after this time. */
const PAUSE = 5000;

/** Loads the page before when the learner comes to the oldest message. */
export function useEarlierMessages(messages: readonly ChatViewMessage[], loadEarlier: () => Promise<void>) {
  const [isLoading, setLoading] = useState(false);
  const asked = useRef<string>(undefined);

  const load = async () => {
    const last = messages.at(-1);
    if (!last || asked.current === keyOf(last)) return;
    asked.current = keyOf(last);
    setLoading(true);
    await loadEarlier();
    setLoading(false);
    await wait(PAUSE);
    if (asked.current === keyOf(last)) asked.current = undefined;
  };
  return { isLoading, load };
}
