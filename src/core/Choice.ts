import { session } from './session/session';

/**
 * Something that the learner chooses and the service keeps. The choice counts at once: an answer that can't know of it
 * gives way. Quick changes are saved one after the other, and the last one is what the service ends with.
 *
 *   const known = choice.ask();
 *   show(known((await api.…).data));
 */
export class Choice<T> {
  private last: { value: T } | undefined;
  private saved: { value: T } | undefined;
  private isSaving = false;
  private send: (value: T) => Promise<unknown>;

  constructor(send: (value: T) => Promise<unknown>) {
    this.send = send;
    session.onEnd(() => {
      this.last = this.saved = undefined;
    });
  }

  /** Called before the service is asked; what it returns tells what holds against the answer. */
  ask(): <Answer>(answer: Answer) => Answer | T {
    const { last } = this;
    const isKnown = last === this.saved;
    return (answer) => (!this.last || (isKnown && this.last === last) ? answer : this.last.value);
  }

  /** True once the service has the last choice; false when a running save takes this one along. Raises its refusal. */
  async save(value: T): Promise<boolean> {
    this.last = { value };
    if (this.isSaving) return false;
    this.isSaving = true;
    try {
      while (this.last && this.last !== this.saved) await this.sendLast(this.last);
      // Whoever chose may have signed out meanwhile.
      return this.last !== undefined;
    } finally {
      this.isSaving = false;
    }
  }

  /** After a refusal the choice goes on to count, unless its owner gives it up: then the next answer tells. */
  giveUp(): void {
    this.saved = this.last;
  }

  private async sendLast(choice: { value: T }): Promise<void> {
    try {
      await this.send(choice.value);
      this.saved = choice;
    } catch (error) {
      // A newer choice has its own try.
      if (this.last === choice) throw error;
    }
  }
}
