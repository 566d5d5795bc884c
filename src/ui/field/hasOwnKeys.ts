/** A computer's keyboard, in place of one that takes up half of the screen. */
export const hasOwnKeys = (): boolean => globalThis.matchMedia?.('(pointer: fine)').matches ?? false;
