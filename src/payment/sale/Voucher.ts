import { messageOf } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { State } from '@/core/State';

interface VoucherState<Found> {
  /** As it stands in the field. */
  code?: string;
  isBusy: boolean;
  /** What the service says of a code that holds for the package. */
  found?: Found;
  /** Why it doesn't hold. */
  problem?: string;
}

/**
 * The code in a voucher field, and what it is worth for the chosen package. An answer counts only for the package and
 * the code that it was asked for: what was chosen or typed since is checked next.
 */
export class Voucher<Found> {
  readonly state: State<VoucherState<Found>>;
  protected packageId?: Id;
  /** The learner is still typing. */
  protected pause?: ReturnType<typeof setTimeout>;
  protected checking = Promise.resolve();
  private readonly find: (packageId: Id, code: string) => Promise<Found>;

  constructor(find: (packageId: Id, code: string) => Promise<Found>, code?: string) {
    this.find = find;
    this.state = new State<VoucherState<Found>>({ code, isBusy: false });
  }

  /** Without a text there is no code any more. */
  type(text?: string): void {
    this.state.set({ code: text?.replace(/\s+/, ''), isBusy: this.state.get().isBusy });
  }

  choose(packageId: Id | undefined): void {
    this.packageId = packageId;
    void this.apply();
  }

  /** Asks what the code is worth, if there is one and a package. Done once the last answer is there. */
  apply = (): Promise<void> => {
    clearTimeout(this.pause);
    this.pause = undefined;
    if (!this.state.get().isBusy) this.checking = this.ask();
    return this.checking;
  };

  /** Gives what a code is worth, or raises why it doesn't hold: then it takes the place of no other. */
  check = async (code?: string): Promise<Found | undefined> => {
    const { packageId } = this;
    if (packageId === undefined || !code) return undefined;
    if (code !== this.state.get().code) {
      const found = await this.find(packageId, code);
      if (packageId !== this.packageId) return this.check(code);
      this.state.set({ code, isBusy: this.state.get().isBusy, found });
      return found;
    }
    await this.apply();
    const { found, problem } = this.state.get();
    if (problem !== undefined) throw new Error(problem);
    return found;
  };

  /** The code stays, to be mended. */
  forgetProblem = (): void => {
    const { code, problem } = this.state.get();
    if (problem) this.state.set({ code, isBusy: false });
  };

  private async ask(): Promise<void> {
    const { packageId } = this;
    const { code } = this.state.get();
    if (packageId === undefined || !code) return this.state.set({ code, isBusy: false });
    this.state.set({ code, isBusy: true });
    const answer = await this.find(packageId, code).then(
      (found) => ({ found }),
      (error: unknown) => ({ problem: messageOf(error) }),
    );
    const now = this.state.get().code;
    if (now === code && this.packageId === packageId) return this.state.set({ code, isBusy: false, ...answer });
    return this.pause ? this.state.set({ code: now, isBusy: false }) : this.ask();
  }
}
