import { isPasswordLengthWrong } from '@/core/text';

import { useSettled } from './profile/useSettled';

/** True for a password of a wrong length, once the learner pauses. */
export const usePasswordHint = (password: string, delay: number): boolean =>
  isPasswordLengthWrong(useSettled(password, delay));
