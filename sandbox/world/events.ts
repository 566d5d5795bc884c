/** What changes in the world and concerns somebody's app: the broker passes these on under their topic. */
export type WorldEvent = (topic: string, payload: unknown) => void;

export class WorldEvents {
  private readonly listeners = new Set<WorldEvent>();

  on(listener: WorldEvent): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  emit(topic: string, payload: unknown = {}): void {
    for (const listener of this.listeners) listener(topic, payload);
  }
}
