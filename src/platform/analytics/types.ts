interface AnalyticsUser {
  id: string;
  email?: string;
  phone?: string;
  properties: Record<string, string>;
}

/** The outside services that count marketing events. Their failures reach nobody. */
export interface Analytics {
  logEvent(name: string): void;
  /** Without a user, everything that was known about the last one goes. */
  setUser(user?: AnalyticsUser): void;
}
