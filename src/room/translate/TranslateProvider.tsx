import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';

import { Translator } from './Translator';

const Context = createContext(new Translator());

/** Keeps what the learner has the translator translate, while the lesson lasts. */
export function TranslateProvider({ children }: { children: ReactNode }) {
  const learner = useUserInfo();
  const [translator] = useState(() => new Translator(learner?.country ?? undefined));
  useEffect(() => translator.stop, [translator]);
  return <Context value={translator}>{children}</Context>;
}

export function useTranslate() {
  const translator = useContext(Context);
  return { translator, ...useStateOf(translator.state) };
}
