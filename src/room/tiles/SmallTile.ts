import { createContext } from 'react';

/** Whether what stands on a tile has little room: beside an open panel, and on narrow phones. */
export const SmallTile = createContext(false);
