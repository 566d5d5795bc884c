/**
 * Where several questions may be out at once: an answer counts unless a newer one has come. If the newest fails, the
 * one before it is as good as any. `core/Latest` is for questions that withdraw each other.
 *
 *   const counts = newest.ask();
 *   const reply = await api.…;
 *   if (counts()) …
 */
export class Newest {
  private asked = 0;
  private answered = 0;

  ask(): () => boolean {
    const mine = ++this.asked;
    return () => {
      if (mine <= this.answered) return false;
      this.answered = mine;
      return true;
    };
  }

  /** Nobody waits any more for what is out. */
  withdraw(): void {
    this.answered = this.asked;
  }
}
