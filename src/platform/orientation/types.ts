/** "LANDSCAPE-LEFT": the device's top points to the left. */
export type OrientationKind = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT' | 'UNKNOWN';

export interface Orientation {
  lock(to: 'portrait' | 'landscape' | 'any'): void;
  /** Called on every turn; returns the removal. */
  listen(listener: (kind: OrientationKind) => void): () => void;
}
