export interface UpdateManifest {
  id?: string;
  createdAt?: string;
  /** An update of a higher index than the running one can't wait. */
  criticalIndex?: number;
}

export interface UpdateState {
  /** A fetched update waits for a restart. */
  isPending: boolean;
  running?: UpdateManifest;
  /** Found by the last check. */
  available?: UpdateManifest;
}

/** The over-the-air update service. */
export interface Updates {
  /** The update channel that the installed build belongs to. */
  channel: string | undefined;
  state(): UpdateState;
  /** Returns the removal. */
  listen(listener: () => void): () => void;
  /** True when there is an update. Phones know the manifest's address from their build. */
  check(manifestUrl: string): Promise<boolean>;
  fetch(): Promise<{ isNew: boolean; manifest?: UpdateManifest }>;
  /** Starts the app anew, with the fetched update. */
  reload(): void;
}
