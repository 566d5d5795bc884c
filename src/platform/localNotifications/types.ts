interface LocalNotification {
  title: string;
  text: string;
  /** Id of the Android channel. */
  channel: string;
}

/** Notifications that the app itself puts into the system's list. */
export interface LocalNotifications {
  show(notification: LocalNotification): Promise<void>;
  /** Takes the number off the app's icon. */
  clearBadge(): Promise<void>;
}
