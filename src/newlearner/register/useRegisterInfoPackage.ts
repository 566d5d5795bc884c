import { createContext, useContext } from 'react';

import type { Answers } from './answers';
import { fromVietnam, type RegisterPath } from './paths';

export interface RegisterInfo {
  path: RegisterPath;
  answers: Answers;
  answer: (part: Partial<Answers>) => void;
  /** To the next question. */
  next: () => void;
}

const ignore = (): void => undefined;

export const RegisterInfoContext = createContext<RegisterInfo>({
  path: fromVietnam,
  answers: { name: '', country: '', audience: 0 },
  answer: ignore,
  next: ignore,
});

/** What the newcomers' questions share. */
export const useRegisterInfoPackage = (): RegisterInfo => useContext(RegisterInfoContext);
