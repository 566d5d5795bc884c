type Listener<T> = (value: T) => void;

/** Named places to listen at, without an event bus: each owner offers its own signals. */
export class Signal<T = void> {
  private listeners = new Set<Listener<T>>();

  /** Returns the removal. */
  listen = (listener: Listener<T>): (() => void) => {
    // A wrapper of its own lets the same function listen twice and leave once.
    const entry: Listener<T> = (value) => listener(value);
    this.listeners.add(entry);
    return () => void this.listeners.delete(entry);
  };

  /** A listener that fails stops no other. */
  emit(value: T): void {
    for (const listener of [...this.listeners]) {
      if (!this.listeners.has(listener)) continue;
      try {
        listener(value);
      } catch (error) {
        console.error(error);
      }
    }
  }
}
