/** Returns whether the press was taken; handlers are asked newest first. */
export type BackKeyHandler = () => boolean;

interface BackKeyOptions {
  /** In a browser Escape asks this handler too, while it is the newest. It closes what lies over a screen. */
  hasEscape?: boolean;
}

export interface BackKey {
  /** Returns the removal. */
  listen(handler: BackKeyHandler, options?: BackKeyOptions): () => void;
  /** What a press does that nobody takes. */
  exitApp(): void;
}
