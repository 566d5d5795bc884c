/** Starts the whole app anew, as if it were launched again. */
export type Restart = () => void;
