/** A browser's sound needs no opening. */
export const openSound = (): (() => void) => () => undefined;
