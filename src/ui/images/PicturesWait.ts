import { createContext } from 'react';

/** For what draws far more than can be seen: its pictures are fetched once they come near the visible part. */
export const PicturesWait = createContext(false);
