import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

import { State } from '@/core/State';

/** A view to be pointed at. */
export interface Stop {
  /** Of two with the same name the later one counts. */
  name: string;
  order: number;
  view: RefObject<HostInstance | null>;
  /** What a screen reader says of it: it can't reach the view itself. */
  label: string;
}

/** Leads the learner from one view to the next. Whoever begins it also says when it goes on. */
export class Walkthrough {
  /** Stands at every stop but the first. */
  readonly hint: string;
  /** Those that are on the page, in the order in which they come. */
  readonly stops = new State<readonly Stop[]>([]);
  readonly shown = new State<Stop | undefined>(undefined);
  private onEnd?: (isTaken: boolean) => void;

  constructor(hint = '') {
    this.hint = hint;
  }

  /** Returns the removal. */
  add(stop: Stop): () => void {
    const others = this.stops.get().filter(({ name }) => name !== stop.name);
    this.stops.set([...others, stop].sort((a, b) => a.order - b.order));
    return () => {
      this.stops.set(this.stops.get().filter((other) => other !== stop));
      if (this.shown.get() === stop) this.leave();
    };
  }

  /** `onEnd` hears once whether the learner has touched the last stop, or has left before. */
  begin(onEnd: (isTaken: boolean) => void): void {
    this.onEnd = onEnd;
    this.goTo(0);
  }

  goTo(place: number): void {
    const stop = this.stops.get()[place];
    if (!stop) this.leave();
    else if (this.onEnd) this.shown.set(stop);
  }

  /** Until the next `goTo`. */
  hide(): void {
    this.shown.set(undefined);
  }

  isLast = (stop: Stop): boolean => stop === this.stops.get().at(-1);

  /** A touch, wherever. Only the last stop answers to it. */
  touch = (): void => {
    const stop = this.shown.get();
    if (stop && this.isLast(stop)) this.end(true);
  };

  leave = (): void => this.end(false);

  private end(isTaken: boolean): void {
    const { onEnd } = this;
    this.onEnd = undefined;
    this.hide();
    onEnd?.(isTaken);
  }
}
