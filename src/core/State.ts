import { useSyncExternalStore } from 'react';

import { Signal } from '@/platform/Signal';

/** One observable value outside React: services keep their state in it, and screens follow it with `useStateOf`. */
export class State<T> {
  private changed = new Signal<T>();
  private value: T;

  constructor(initial: T) {
    this.value = initial;
  }

  get = (): T => this.value;

  set(value: T): void {
    if (Object.is(value, this.value)) return;
    this.value = value;
    this.changed.emit(value);
  }

  subscribe = (listener: (value: T) => void): (() => void) => this.changed.listen(listener);
}

export const useStateOf = <T>(state: State<T>): T => useSyncExternalStore(state.subscribe, state.get, state.get);
