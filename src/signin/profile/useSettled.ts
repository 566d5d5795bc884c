import { useEffect, useState } from 'react';

/** The text as it was when the learner last paused: nobody is corrected in the middle of a word. */
export function useSettled(text: string, pause = 300): string {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), pause);
    return () => clearTimeout(timer);
  }, [text, pause]);
  return settled;
}
