import type { PushMessage } from '../../src/platform/push/types.ts';
import { AppProcess } from './AppProcess.ts';
import { type Fields, MODULES, nothing, storage } from './modules.ts';
import type { NativeModules } from './NativeModules.ts';
import { listenToPushes } from './network.ts';
import { Notifications, type Permission } from './Notifications.ts';
import { Timers } from './Timers.ts';

/** Without these the app knows that it runs without Expo's and React Native's old ways. */
const ABSENT = new Set(['NativeModulesProxy', 'UIManager']);

const PUSH_TOKEN = 'token';

/**
 * Runs the Android app's own JavaScript with a stand-in for the phone around it. It draws nothing, and every view is as
 * large, but what a phone, React Native or a library refuses fails here, too. A press gives false as long as there is
 * nothing to press.
 */
export class Phone {
  /** What the app or React Native reported as failures, and what the system ended the app for. */
  readonly errors: string[] = [];
  readonly notifications: Notifications;
  private service: string;
  private hasVendors: boolean;
  private installed: NativeModules;
  /** Undefined while no process of the app runs. */
  private app: AppProcess | undefined;
  private refused = new Set<Permission>();
  private store = storage();
  private secrets = new Map<string, string>();
  private isLocked = false;
  /** The component of the app that shows over the lock. */
  private overLock: string | undefined;
  private ahead = 0;
  private timers: Timers;
  private endPushes: () => void;

  /** `hasVendors` is true for a build with the settings of Firebase and Facebook. */
  constructor(service: string, hasVendors: boolean, installed: NativeModules) {
    this.service = service;
    this.hasVendors = hasVendors;
    this.installed = installed;
    this.timers = new Timers(this.now);
    this.timers.run();
    this.notifications = new Notifications({
      timers: this.timers,
      isInFront: () => this.isInFront,
      may: this.may,
      open: this.open,
      openOverLock: (activity) => this.openOverLock(activity),
      tell: (name, data) => this.tell(name, name, data),
      startTask: (...task) => this.startTask(...task),
      endApp: (reason) => {
        this.close();
        this.fail(reason);
        return new Error(reason);
      },
    });
    this.endPushes = hasVendors ? listenToPushes(service, PUSH_TOKEN, this.receive) : nothing;
  }

  /** By the app's icon, or back from another app. A locked phone is unlocked before. */
  open = (): void => {
    this.isLocked = false;
    this.app ??= this.startProcess(true);
    this.app.show('main');
  };

  /** For another app. */
  leave = (): void => this.app?.hide();

  lock(): void {
    this.isLocked = true;
    this.leave();
  }

  /** Ends the app's process. */
  close = (): void => {
    this.app?.end();
    this.app = undefined;
    this.notifications.endService();
  };

  turnOff(): void {
    this.close();
    this.timers.stop();
    this.endPushes();
  }

  /** So many milliseconds go by at once. */
  pass(time: number): void {
    this.ahead += time;
  }

  refuse(permission: Permission): void {
    this.refused.add(permission);
  }

  /** What the app shows. Undefined while something else is in front. */
  texts = (): string | undefined => (this.isInFront ? this.app?.screen.texts() : undefined);

  /** A button, a link or a choice of the app. */
  press = (name: string): boolean => this.isInFront && this.app?.screen.press(name) === true;

  /** Types into the app's fields, from the first on. */
  type = (...texts: string[]): void => this.app?.type(...texts);

  isHeard = (): boolean => this.listens() && this.app?.isSending === true;

  /** The app's connections with other members of a lesson or a group room. */
  connections = (): RTCPeerConnection[] => this.app?.webRtc.connections ?? [];

  /** The system gives the microphone to the app in front, and to one whose service stands for it. */
  private listens = (): boolean => this.may('RECORD_AUDIO') && (this.isInFront || this.notifications.hasService);

  private get isInFront(): boolean {
    return this.app?.isInFront === true;
  }

  private now = (): number => Date.now() + this.ahead;

  private may = (permission: Permission): boolean => !this.refused.has(permission);

  private fail = (error: unknown): void => void this.errors.push(String((error as Error)?.stack ?? error));

  private openOverLock(activity: string): void {
    if (!this.isLocked) return;
    this.overLock = this.installed.componentOf(activity);
    if (this.overLock) this.app?.show(this.overLock);
  }

  private leaveLock(opensApp: boolean): void {
    if (!this.overLock) return;
    this.app?.finish(this.overLock);
    this.overLock = undefined;
    if (opensApp) this.open();
  }

  /** An event for the app in front, or else a task that needs no screen. */
  private tell(event: string, task: string, data: object): void {
    if (this.isInFront) this.app?.emit(event, data);
    else this.startTask(task, data);
  }

  private receive = ({ data = {}, notification }: PushMessage): void =>
    this.tell('rnfb_messaging_message_received', 'ReactNativeFirebaseMessagingHeadlessTask', { data, notification });

  private startTask(name: string, data: object, onEnd?: () => void): void {
    this.app ??= this.startProcess(false);
    this.app.startTask(name, data, onEnd);
  }

  private startProcess(isInFront: boolean): AppProcess {
    const { service, now, fail, listens, store } = this;
    const has = (module: string) => {
      if (module === 'FBAppEventsLogger' && !this.hasVendors) throw new Error('The SDK has not been initialized');
      return !ABSENT.has(module) && this.installed.has(module);
    };
    return new AppProcess({ service, now, fail, has, listens, store, modules: this.modules() }, isInFront);
  }

  private modules(): Record<string, Fields> {
    const firebase = { appConfig: { name: '[DEFAULT]' }, options: {} };
    const askMicrophone = async () => ({ status: this.may('RECORD_AUDIO') ? 'granted' : 'denied' });
    return {
      ...MODULES,
      CallScreen: { leave: async (opensApp: boolean) => this.leaveLock(opensApp) },
      ExpoAudio: {
        ...MODULES.ExpoAudio,
        setAudioModeAsync: async () => this.fail('Android turns on the loudspeaker, even of a phone call.'),
        requestRecordingPermissionsAsync: askMicrophone,
        getRecordingPermissionsAsync: askMicrophone,
      },
      ExpoSecureStore: {
        getValueWithKeySync: (key: string) => this.secrets.get(key) ?? null,
        setValueWithKeySync: (value: string, key: string) => void this.secrets.set(key, value),
      },
      NativeRNFBTurboApp: { NATIVE_FIREBASE_APPS: this.hasVendors ? [firebase] : [] },
      NativeRNFBTurboMessaging: { getToken: async () => PUSH_TOKEN },
      NotifeeApiModule: this.notifications.module,
      PermissionsAndroid: {
        requestPermission: async (name: string) =>
          this.may(name.replace('android.permission.', '') as Permission) ? 'granted' : 'denied',
      },
    };
  }
}
