/** Who is there now: whoever has the app open, unless something else is said of them. */
export class Presence {
  /** Open connections by learner. */
  private readonly open = new Map<number, number>();
  private readonly said = new Map<number, boolean>();

  /** Returns what ends it. */
  enter(learnerId: number): () => void {
    const add = (change: number) => this.open.set(learnerId, (this.open.get(learnerId) ?? 0) + change);
    add(1);
    return () => add(-1);
  }

  /** For people who never sign in, and for tests; without `online` the connections count again. */
  say(learnerId: number, online: boolean | undefined): void {
    if (online === undefined) this.said.delete(learnerId);
    else this.said.set(learnerId, online);
  }

  isOnline(learnerId: number): boolean {
    return this.said.get(learnerId) ?? (this.open.get(learnerId) ?? 0) > 0;
  }
}
