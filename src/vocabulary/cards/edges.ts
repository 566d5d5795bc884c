/** So much beside a card is left for its neighbours. */
export const EDGES = 32;
