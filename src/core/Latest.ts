/**
 * Drops late answers: each new question withdraws the one before it, and so does `withdraw`.
 *
 *   const isCurrent = latest.ask();
 *   const reply = await api.…;
 *   if (!isCurrent()) return;
 */
export class Latest {
  private question = 0;

  ask(): () => boolean {
    const mine = ++this.question;
    return () => mine === this.question;
  }

  withdraw(): void {
    this.question++;
  }
}
