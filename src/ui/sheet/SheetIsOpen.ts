import { createContext } from 'react';

/** For what stands in a sheet: false as soon as it is closed, though it can still be seen on its way out. */
export const SheetIsOpen = createContext(true);
