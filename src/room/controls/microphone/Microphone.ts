import { State } from '@/core/State';

interface Voice {
  isJoined: State<boolean>;
  isMuted: State<boolean>;
  setMicroEnabled: (isOn: boolean) => void;
}

/** A button that is held for so long was not tapped. */
const HELD_AFTER_MS = 300;

/** The learner's microphone under its button: a tap switches it, or it is open only while the button is held. */
export class Microphone {
  readonly isPressed = new State(false);
  private voice: Voice;
  private isHoldToTalk = false;
  /** The button that has opened it is still held. */
  private isHeldOpen = false;
  private wasLong = false;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(voice: Voice) {
    this.voice = voice;
  }

  /** Returns the end. */
  start(): () => void {
    const { isJoined, isMuted } = this.voice;
    // Joining opens the microphone, and so does a device that answers late, whoever has closed it before.
    const removals = [isJoined, isMuted].map((state) => state.subscribe(this.keepClosed));
    return () => {
      this.letGo();
      for (const remove of removals) remove();
    };
  }

  /** The teacher decides. */
  follow(isHoldToTalk: boolean): void {
    this.isHoldToTalk = isHoldToTalk;
    this.keepClosed();
  }

  press = (): void => {
    this.letGo();
    this.wasLong = false;
    this.isPressed.set(true);
    this.timer = setTimeout(this.hold, HELD_AFTER_MS);
  };

  /** However the press has ended. */
  letGo = (): void => {
    clearTimeout(this.timer);
    this.isPressed.set(false);
    this.isHeldOpen = false;
    this.keepClosed();
  };

  tap = (): void => {
    if (!this.isHoldToTalk && !this.wasLong) this.voice.setMicroEnabled(this.voice.isMuted.get());
    this.wasLong = false;
  };

  private hold = (): void => {
    this.wasLong = true;
    if (!this.isHoldToTalk) return;
    this.isHeldOpen = true;
    this.voice.setMicroEnabled(true);
  };

  private keepClosed = (): void => {
    const { isJoined, isMuted, setMicroEnabled } = this.voice;
    if (this.isHoldToTalk && !this.isHeldOpen && isJoined.get() && !isMuted.get()) setMicroEnabled(false);
  };
}
