/** Returns whether the press was taken; handlers are asked newest first. */
export type BackKeyHandler = () => boolean;

export interface BackKey {
  /** Returns the removal. */
  listen(handler: BackKeyHandler): () => void;
  /** What a press does that nobody takes. */
  exitApp(): void;
}
