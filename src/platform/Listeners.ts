type Listener<T> = (value: T) => void;

/** Who wants to hear of one thing that the platform reports. */
export class Listeners<T> {
  private entries = new Set<{ listener: Listener<T> }>();

  /** Returns the removal. */
  add = (listener: Listener<T>): (() => void) => {
    const entry = { listener };
    this.entries.add(entry);
    return () => void this.entries.delete(entry);
  };

  tell(value: T): void {
    for (const entry of [...this.entries]) if (this.entries.has(entry)) entry.listener(value);
  }
}
