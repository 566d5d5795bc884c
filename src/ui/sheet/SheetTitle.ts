import { createContext } from 'react';

/** The id by which a sheet takes its name from its header. Browsers look for a heading by themselves. */
export const SheetTitle = createContext<string | undefined>(undefined);
