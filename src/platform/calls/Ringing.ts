import { Signal } from '../Signal';
import type { CallEndReason, RingingCall } from './types';

/** The one call that rings, until it is answered, declined or runs out. */
export class Ringing {
  readonly answered = new Signal<string>();
  readonly ended = new Signal<{ uuid: string; reason: CallEndReason }>();
  readonly changed = new Signal<void>();
  private call: RingingCall | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;

  get = (): RingingCall | undefined => this.call;

  show(call: RingingCall): void {
    this.set(call);
    this.timer = setTimeout(() => this.end(call.uuid, 'timeout'), call.timeout);
  }

  hide(): void {
    this.set(undefined);
  }

  /** A second tap, or one that comes too late, changes nothing. */
  answer(uuid: string): void {
    if (this.call?.uuid !== uuid) return;
    this.set(undefined);
    this.answered.emit(uuid);
  }

  end(uuid: string, reason: CallEndReason): void {
    if (this.call?.uuid !== uuid) return;
    this.set(undefined);
    this.ended.emit({ uuid, reason });
  }

  private set(call: RingingCall | undefined): void {
    clearTimeout(this.timer);
    if (call === this.call) return;
    this.call = call;
    this.changed.emit();
  }
}
