export interface Network {
  /** Name of the mobile carrier, or "". */
  carrier(): Promise<string>;
}
