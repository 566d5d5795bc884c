/** Files that the app keeps on the device, each under its name. Only a whole one counts as there. */
export interface Files {
  has: (name: string) => Promise<boolean>;
  /**
   * Takes the place of an earlier file only when all of it has come. `tell` hears with each part which share of the
   * whole is there, from 0 to 1, and always 0 where nobody knows. `signal` ends it.
   */
  download: (address: string, name: string, tell: (share: number) => void, signal?: AbortSignal) => Promise<void>;
  /** Where a player finds the file, until the app closes. Fails when there is none. */
  addressOf: (name: string) => Promise<string>;
}
