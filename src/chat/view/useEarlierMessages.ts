import { useEffect, useRef, useState } from 'react';

import { wait } from '@/core/wait';

import { type ChatViewMessage, keyOf } from '../talk/ChatViewMessage';

const PAUSE = 5000;

/** Loads the page before when the learner comes to the oldest message: once for each of them, and not in a hurry. */
export function useEarlierMessages(messages: readonly ChatViewMessage[], loadEarlier: () => Promise<void>) {
  const [isLoading, setLoading] = useState(false);
  const asked = useRef<string>(undefined);
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => void (isThere.current = false);
  }, []);

  const load = async () => {
    const last = messages.at(-1);
    if (!last || isLoading || asked.current === keyOf(last)) return;
    asked.current = keyOf(last);
    setLoading(true);
    await loadEarlier();
    await wait(PAUSE);
    if (isThere.current) setLoading(false);
  };
  return { isLoading, load };
}
