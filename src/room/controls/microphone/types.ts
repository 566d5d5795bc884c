export interface Holding {
  press: () => void;
  /** Called at least once after each press. */
  letGo: () => void;
}
