import { useEffect } from 'react';

type Listener = () => void;

/** One tick a second, shared by every clock and countdown. */
export class Timer1s {
  private listeners = new Map<number, Listener>();
  private lastId = 0;
  private timer: ReturnType<typeof setInterval> | undefined;

  start(): void {
    this.stop();
    this.timer = setInterval(() => this.tick(), 1000);
  }

  stop(): void {
    clearInterval(this.timer);
  }

  /** Returns the removal. */
  on = (listener: Listener): (() => void) => {
    const id = ++this.lastId;
    this.listeners.set(id, listener);
    return () => void this.listeners.delete(id);
  };

  private tick(): void {
    for (const [id, listener] of [...this.listeners]) {
      if (!this.listeners.has(id)) continue;
      try {
        listener();
      } catch (error) {
        console.error(error);
      }
    }
  }
}

const timer = new Timer1s();

/** Lets the shared tick run while the app stands. */
export function useTimer1sHost(): void {
  useEffect(() => {
    timer.start();
    return () => timer.stop();
  }, []);
}

export const useTimer1s = (): Pick<Timer1s, 'on'> => timer;
