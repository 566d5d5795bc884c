import type { ReactNode } from 'react';

/** Under construction: what the learner has the translator translate, while the lesson lasts. */
export const TranslateProvider = ({ children }: { children: ReactNode }) => children;
