import type { ComponentType } from 'react';

interface CrashReportSettings {
  /** Without an address nothing is reported. */
  dsn: string;
  release: string;
  dist: string;
}

/** The services that keep crashes on record. Their failures reach nobody. */
export interface CrashReports {
  start(settings: CrashReportSettings): void;
  /** Wraps the root component. */
  wrap<Props extends object>(root: ComponentType<Props>): ComponentType<Props>;
  /** Facts that every later report carries. */
  setExtras(extras: Record<string, string>): void;
  /** Follows the navigation container, so that a report tells the way to the crash. */
  followNavigation(container: object): void;
  /** Whose app the reports come from; without a learner nobody's. */
  setUser(learner: string | undefined, deviceId: string): void;
  /** Records a failure that the app survived, and sends it at once. */
  record(error: Error): void;
}
