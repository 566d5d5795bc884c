/** On a phone the app runs once. */
export const inTurn = (work: () => Promise<void>): Promise<void> => work();
