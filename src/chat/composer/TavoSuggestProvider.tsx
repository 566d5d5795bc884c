import type { ReactNode } from 'react';

/** Under construction: the phrases that the chat offers. */
export const TavoSuggestProvider = ({ children }: { children: ReactNode }) => children;
