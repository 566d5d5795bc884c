import { State } from '@/core/State';

export type ConnectionStatus = 'idle' | 'waiting' | 'reconnected';

const STARTS_AFTER_MS = 5000;
const CELEBRATES_FOR_MS = 3000;

/** What the learner is told about the connection: nothing, unless it has been lost. */
export class Connectivity {
  readonly status = new State<ConnectionStatus>('idle');
  private isConnected = true;
  private isArmed = false;
  private timer: ReturnType<typeof setTimeout> | undefined;

  /** A connection is often still coming up when the app starts: the first seconds don't count. Returns the end. */
  start(): () => void {
    this.timer = setTimeout(() => {
      this.isArmed = true;
      this.follow();
    }, STARTS_AFTER_MS);
    return () => clearTimeout(this.timer);
  }

  report(isConnected: boolean | null): void {
    this.isConnected = isConnected ?? true;
    this.follow();
  }

  private follow(): void {
    if (!this.isArmed) return;
    const status = this.status.get();
    if (!this.isConnected && status === 'idle') this.status.set('waiting');
    if (this.isConnected && status === 'waiting') this.celebrate();
  }

  private celebrate(): void {
    this.status.set('reconnected');
    this.timer = setTimeout(() => {
      this.status.set('idle');
      this.follow();
    }, CELEBRATES_FOR_MS);
  }
}
