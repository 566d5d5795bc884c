export interface Splash {
  /** Keeps the picture of the start until `hide`. */
  keep(): void;
  hide(): void;
}
