import { useEffect, useState } from 'react';

import { isPasswordLengthWrong } from '@/core/text';

/** True for a password of a wrong length, once the learner pauses. */
export function usePasswordHint(password: string, delay: number): boolean {
  const [hasHint, setHint] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHint(isPasswordLengthWrong(password)), delay);
    return () => clearTimeout(timer);
  }, [password, delay]);
  return hasHint;
}
