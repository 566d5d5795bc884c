/*
 * Runs the app's built JavaScript inside Node, in a context whose globals answer for the phone.
 * The app registers its callable parts there; events, screens and tasks then reach it through
 * call, and it reaches back through the modules that surroundings hands it. What it throws on the
 * way goes to the phone's fail. Timers run while the app is in front or a task is open, and end
 * shuts all of this down for good.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Context, createContext, runInContext, Script } from 'node:vm';

import nitro from 'react-native-nitro-modules/package.json' with { type: 'json' };

import { type Action, Emitter, type Fields, moduleOf, modulesOf, nothing, sharing } from './modules.ts';
import { connect } from './network.ts';
import { Screen } from './Screen.ts';
import { Timers } from './Timers.ts';
import { VoiceCloud } from './VoiceCloud.ts';
import { WebRtc } from './WebRtc.ts';

const BUNDLE = join(import.meta.dirname, '../../dist/android-start/_expo/static/js/android');

/** React Native knows roots by numbers that end with 1. */
const ROOTS = 10;

/**
 * Compiled once, then run in a new context for each process, each with its own globals.
 */
let script: Script | undefined;

/** Read once for all phones of a test run. */
function bundle(): Script {
  const [filename = ''] = readdirSync(BUNDLE);
  return (script ??= new Script(readFileSync(join(BUNDLE, filename), 'utf8'), { filename }));
}

/** Hermes has none of these classes, and its time is the phone's. */
const LIKE_HERMES = `(now) => {
  for (const name of [
    'DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter',
  ]) delete Intl[name];
  globalThis.Date = class extends Date {
    static now = now;
    constructor(...given) {
      super(...(given.length > 0 ? given : [now()]));
    }
  };
  globalThis.global = globalThis;
}`;

/** What the app's process finds on the phone. */
interface Surroundings {
  service: string;
  now: () => number;
  fail: (error: unknown) => void;
  /** Whether there is such a module, of React Native or Expo. */
  has: (module: string) => boolean;
  /** Whether the system gives the app the microphone at this moment. */
  listens: () => boolean;
  /** What they answer. All else that a module is asked for does nothing. */
  modules: Record<string, Fields>;
  /**
   * Belongs to the phone and is handed to the app as it is, so what the app keeps there can
   * outlast its process.
   */
  store: Fields;
}

/** One run of the app's JavaScript, from the start of its process to the end. */
export class AppProcess {
  readonly screen = new Screen();
  readonly webRtc: WebRtc;
  private cloud = new VoiceCloud();
  isInFront = false;
  /** By their numbers, the components that stand on a screen. */
  private roots = new Map<string, number>();
  private hasEnded = false;
  private parts: Record<string, () => Record<string, Action>> = {};
  /** What runs without a screen, with what follows on its end. */
  private tasks = new Map<number, () => void>();
  private lastTask = 0;
  private timers: Timers;
  private app: Context;
  private phone: Surroundings;
  private network: ReturnType<typeof connect>;

  /**
   * The order matters. surroundings reads from the timers, the network and the engines, so they
   * come before it. LIKE_HERMES runs before the bundle, which would otherwise find the classes
   * that Hermes lacks and Node's own Date. followTimers comes last and starts the timers only for
   * a process in front, as no task is open yet.
   */
  constructor(phone: Surroundings, isInFront: boolean) {
    this.phone = phone;
    this.isInFront = isInFront;
    this.timers = new Timers(phone.now);
    this.network = connect(phone.service, this.emit);
    this.webRtc = new WebRtc(this.emit, phone.listens);
    this.app = createContext(this.surroundings());
    (runInContext(LIKE_HERMES, this.app) as (now: () => number) => void)(phone.now);
    bundle().runInContext(this.app);
    this.followTimers();
  }

  /** Whether the app sends what the microphone gives, by whichever engine. */
  get isSending(): boolean {
    return this.cloud.isJoined || this.webRtc.isSending;
  }

  /**
   * An arrow function, as it is handed on without its object. An event that comes before the app
   * has registered its emitter is dropped.
   */
  emit = (event: string, data: unknown): void => this.call('RCTDeviceEventEmitter', 'emit', event, data);

  /** The keyboard comes for it, and stays. */
  type(...texts: string[]): void {
    this.screen.type(...texts);
    this.emit('keyboardDidShow', { endCoordinates: { screenX: 0, screenY: 500, width: 390, height: 300 } });
  }

  show(component: string): void {
    const known = this.roots.get(component);
    // With no component yet it is 10 * 0 + 1 = 1, with one it is 11. As no number is 0, !known
    // below means a new component.
    const rootTag = known ?? ROOTS * this.roots.size + 1;
    this.screen.front = rootTag;
    this.roots.set(component, rootTag);
    // Started before the move, so that a new component is there when the app hears that it is
    // active. A known one keeps its root and is only brought to the front.
    if (!known) this.call('AppRegistry', 'runApplication', component, { rootTag, initialProps: {} });
    if (!this.isInFront) this.move(true);
  }

  hide = (): void => this.move(false);

  /** Takes a component away for good. */
  finish(component: string): void {
    const rootTag = this.roots.get(component);
    if (!this.roots.delete(component)) return;
    this.hide();
    this.attempt(() => (this.app.RN$stopSurface as (rootTag?: number) => void)(rootTag));
  }

  startTask(name: string, data: object, onEnd: () => void = nothing): void {
    // Noted before the call, because a task may end within it, and endTask must then find what
    // follows.
    this.tasks.set(++this.lastTask, onEnd);
    this.call('AppRegistry', 'startHeadlessTask', this.lastTask, name, data);
    this.followTimers();
  }

  end(): void {
    // Set first, so that whatever the network and WebRtc emit while they close no longer reaches
    // the app. What should follow on open tasks is not run.
    this.hasEnded = true;
    this.isInFront = false;
    this.timers.stop();
    this.network.close();
    this.webRtc.end();
  }

  private get state() {
    return { app_state: this.isInFront ? 'active' : 'background' };
  }

  private move(isInFront: boolean): void {
    // Set before the events, as state is read from it. On the way to the back the cameras go
    // before the app is told, and the timers stop last.
    this.isInFront = isInFront;
    if (!isInFront) this.webRtc.takeCameras();
    this.emit('appStateDidChange', this.state);
    this.emit('appStateFocusChange', isInFront);
    this.followTimers();
  }

  private followTimers(): void {
    if (!this.hasEnded && (this.isInFront || this.tasks.size > 0)) this.timers.run();
    else this.timers.stop();
  }

  private endTask(id: number): void {
    const onEnd = this.tasks.get(id);
    this.tasks.delete(id);
    this.followTimers();
    // Runs last, when the task is off the list and the timers are settled, so it may start another
    // task or end the process.
    onEnd?.();
  }

  /**
   * Does nothing if the part or the action isn't there. The part is asked for anew at each call,
   * by the function that the app has registered.
   */
  private call(part: string, action: string, ...args: unknown[]): void {
    if (!this.hasEnded) this.attempt(() => this.parts[part]?.()[action]?.(...(args as never[])));
  }

  /**
   * Catches what is thrown at once. A promise that fails later is not caught here.
   */
  private attempt(act: () => unknown): void {
    try {
      act();
    } catch (error) {
      this.phone.fail(error);
    }
  }

  private surroundings(): Fields {
    const { fail, has, store } = this.phone;
    // Later entries win: an answer from this class replaces one of the same name from the phone or
    // the network.
    const answers: Record<string, Fields> = {
      ...this.phone.modules,
      ...this.network.modules,
      AgoraRtcNg: this.cloud.module,
      WebRTCModule: this.webRtc.module,
      AppState: {
        getConstants: () => ({ initialAppState: this.state.app_state }),
        getCurrentAppState: (tell: (state: object) => void) => tell(this.state),
      },
      NativeDOMCxx: this.screen.tree,
      HeadlessJsTaskSupport: { notifyTaskFinished: (id: number) => this.endTask(id) },
    };
    const modules = modulesOf((name) => {
      const act = name === 'NativeReactNativeFeatureFlagsCxx' ? nothing : undefined;
      // An answer counts only if has knows the module. A getConstants among the answers replaces
      // the empty one.
      return has(name) ? moduleOf({ getConstants: () => ({}), ...answers[name] }, act) : undefined;
    });
    const { addListener } = new Emitter();
    const { clear } = this.timers;
    // Is told first whether to repeat, then takes what setTimeout takes. Through attempt an error
    // in act goes to fail and not into the timers.
    const timer =
      (repeats: boolean) =>
      (act: Action, delay?: number, ...args: never[]) =>
        this.timers.set(() => this.attempt(() => act(...args)), delay, repeats);
    return {
      console: { ...console, log: nothing, info: nothing, error: (...args: unknown[]) => fail(args.join(' ')) },
      ...{ setTimeout: timer(false), setInterval: timer(true), queueMicrotask },
      ...{ clearTimeout: clear, clearInterval: clear, cancelAnimationFrame: clear },
      requestAnimationFrame: (draw: (now: number) => void) =>
        this.timers.set(() => this.attempt(() => draw(performance.now()))),
      ...{ atob, btoa, performance },
      HermesInternal: moduleOf({}, nothing),
      RN$Bridgeless: true,
      RN$handleException: fail,
      RN$registerCallableModule: (name: string, part: () => Record<string, Action>) => void (this.parts[name] = part),
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      __turboModuleProxy: (name: string) => modules[name],
      nativeModuleProxy: modules,
      nativeFabricUIManager: this.screen.drawing,
      __workletsModuleProxy: sharing,
      __reanimatedModuleProxy: moduleOf({}, nothing),
      NitroModulesProxy: {
        version: nitro.version,
        // Whatever object is asked for, its createMMKV gives the phone's one store.
        createHybridObject: () => moduleOf({ createMMKV: () => store }, nothing),
      },
      expo: {
        ...{ EventEmitter: Emitter, NativeModule: Emitter, SharedObject: Emitter, SharedRef: Emitter },
        modules: modulesOf((name) => (has(name) ? moduleOf({ addListener, ...answers[name] }) : undefined)),
        getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      },
    };
  }
}
