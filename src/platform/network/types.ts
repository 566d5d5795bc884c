export interface Network {
  /** Name of the mobile carrier, or "". */
  carrier(): Promise<string>;
  /** True only when the device knows that it has no network to send on. */
  isOffline(): boolean;
  /** Tells whenever there is a network again. Returns the end. */
  onReturn(listener: () => void): () => void;
}
