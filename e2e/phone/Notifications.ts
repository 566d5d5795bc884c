import { AuthorizationStatus, EventType } from 'react-native-notify-kit/dist/types/Notification.js';

import type { Timers } from './Timers.ts';

export type Permission = 'POST_NOTIFICATIONS' | 'RECORD_AUDIO';

interface PressAction {
  id: string;
  launchActivity?: string;
}

interface Notification {
  id: string;
  title?: string;
  body?: string;
  android: {
    channelId?: string;
    pressAction?: PressAction;
    fullScreenAction?: PressAction;
    actions?: { title: string; pressAction: PressAction }[];
    autoCancel?: boolean;
    timeoutAfter?: number;
    asForegroundService?: boolean;
  };
}

/** What they need of the phone. */
interface Holder {
  timers: Timers;
  isInFront: () => boolean;
  may: (permission: Permission) => boolean;
  open: () => void;
  /** Shows one of the app's activities if the phone lies there locked. */
  openOverLock: (activity: string) => void;
  /** An event for the app in front, or else a task. */
  tell: (name: string, data: object) => void;
  startTask: (name: string, data: object, onEnd: () => void) => void;
  /** Gives the reason back as an error. */
  endApp: (reason: string) => Error;
}

/** The system's notifications, as react-native-notify-kit puts them there and tells what becomes of them. */
export class Notifications {
  private shown = new Map<string, Notification & { timeout?: number }>();
  private channels = new Set<string>();
  /** Id of the notification whose service keeps the microphone for the app. */
  private service: string | undefined;
  private phone: Holder;

  constructor(phone: Holder) {
    this.phone = phone;
  }

  readonly module = {
    getConstants: () => ({ ANDROID_API_LEVEL: 36 }),
    createChannel: async ({ id }: { id: string }) => void this.channels.add(id),
    getNotificationSettings: async () => this.settings(),
    requestPermission: async () => this.settings(),
    displayNotification: async (notification: Notification) => {
      if (notification.android.asForegroundService) this.startService(notification);
      else if (!this.phone.may('POST_NOTIFICATIONS')) throw new Error('POST_NOTIFICATIONS permission is not granted.');
      this.show(notification);
      this.tell(EventType.DELIVERED, notification);
    },
    cancelDisplayedNotifications: async () =>
      [...this.shown.keys()].filter((id) => id !== this.service).forEach(this.remove),
    cancelAllNotificationsWithIds: async (ids: string[]) => ids.forEach(this.remove),
    stopForegroundService: async () => this.endService(),
  };

  get hasService(): boolean {
    return this.service !== undefined;
  }

  texts = (): string => [...this.shown.values()].map(({ title = '', body = '' }) => `${title} ${body}`).join('\n');

  /** Presses the notification with these words. Like the others, it gives false as long as there is none. */
  tap(words: string): boolean {
    const notification = this.find(words);
    const { pressAction } = notification?.android ?? {};
    if (notification && pressAction) this.act(EventType.PRESS, notification, pressAction);
    return notification !== undefined;
  }

  press(button: string): boolean {
    for (const notification of this.shown.values()) {
      const action = notification.android.actions?.find(({ title }) => title === button);
      if (!action) continue;
      this.act(EventType.ACTION_PRESS, notification, action.pressAction);
      return true;
    }
    return false;
  }

  swipe(words: string): boolean {
    const notification = this.find(words);
    // The system shows a service's notification again.
    if (notification && notification.id !== this.service) this.dismiss(notification);
    return notification !== undefined;
  }

  endService(): void {
    if (this.service) this.remove(this.service);
    this.service = undefined;
  }

  private find = (words: string) =>
    [...this.shown.values()].find(({ title, body }) => `${title} ${body}`.includes(words));

  private show(notification: Notification): void {
    const { id, android } = notification;
    if (!this.phone.may('POST_NOTIFICATIONS') || !this.hasChannel(notification)) return;
    this.remove(id);
    const { timeoutAfter, fullScreenAction } = android;
    const timeout = timeoutAfter && this.phone.timers.set(() => this.dismiss(notification), timeoutAfter);
    this.shown.set(id, { ...notification, timeout });
    if (fullScreenAction?.launchActivity) this.phone.openOverLock(fullScreenAction.launchActivity);
  }

  private hasChannel = ({ android }: Notification): boolean => this.channels.has(android.channelId ?? '');

  private act(type: EventType, notification: Notification, pressAction: PressAction): void {
    // Sent in place of an action that was refused: the notification can't be pressed.
    if (pressAction.id === '__NOTIFEE_OPT_OUT__') return;
    if (notification.android.autoCancel && notification.id !== this.service) this.remove(notification.id);
    this.tell(type, notification, pressAction);
    if (pressAction.launchActivity) this.phone.open();
  }

  private tell(type: EventType, notification: Notification, pressAction?: PressAction): void {
    this.phone.tell('app.notifee.notification-event', { type, detail: { notification, pressAction } });
  }

  private dismiss(notification: Notification): void {
    this.remove(notification.id);
    this.tell(EventType.DISMISSED, notification);
  }

  private remove = (id: string): void => {
    this.phone.timers.clear(this.shown.get(id)?.timeout);
    this.shown.delete(id);
  };

  private settings() {
    const { AUTHORIZED, DENIED } = AuthorizationStatus;
    const authorizationStatus = this.phone.may('POST_NOTIFICATIONS') ? AUTHORIZED : DENIED;
    return { authorizationStatus, android: { alarm: 1, fullScreenIntent: 1 } };
  }

  private startService(notification: Notification): void {
    if (this.service) return;
    if (!this.phone.isInFront() || !this.phone.may('RECORD_AUDIO') || !this.hasChannel(notification)) {
      throw this.phone.endApp('A microphone service needs the app in front, the permission and a channel.');
    }
    this.service = notification.id;
    this.phone.startTask('app.notifee.foreground-service-headless-task', { notification }, () => this.endService());
  }
}
