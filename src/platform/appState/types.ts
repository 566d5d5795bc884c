export interface AppStateEvents {
  /** Returns the removal. `isActive` is false whenever the app may be about to be closed. */
  listen(listener: (isActive: boolean) => void): () => void;
}
