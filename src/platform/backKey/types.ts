/** Returns whether the press was taken; handlers are asked newest first. */
export type BackKeyHandler = () => boolean;

interface BackKeyOptions {
  /** What Escape does in a browser while this handler is the newest. It closes what lies over a screen. */
  onEscape?: () => void;
}

export interface BackKey {
  /** Returns the removal. */
  listen(handler: BackKeyHandler, options?: BackKeyOptions): () => void;
  /** What a press does that nobody takes. */
  exitApp(): void;
}
