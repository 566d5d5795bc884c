import { messageOf } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { State } from '@/core/State';

interface Voucher {
  packageId: Id;
  code: string;
}

export interface VoucherAnswer<Found> {
  voucher: Voucher;
  /** What the voucher is worth. */
  found?: Found;
  /** Why it doesn't hold. Without a problem it does. */
  problem?: string;
}

interface Check<Found> {
  isBusy: boolean;
  answer?: VoucherAnswer<Found>;
}

const isSame = (one: Voucher | undefined, other: Voucher | undefined): boolean =>
  one === other || (one?.code === other?.code && String(one?.packageId) === String(other?.packageId));

/**
 * Asks what a voucher is worth for a package. An answer counts only for the package and the code that it was asked for:
 * what was chosen or typed since is checked next.
 */
export class VoucherCheck<Found> {
  readonly state = new State<Check<Found>>({ isBusy: false });
  private wanted?: Voucher;
  private readonly find: (packageId: Id, code: string) => Promise<Found>;

  constructor(find: (packageId: Id, code: string) => Promise<Found>) {
    this.find = find;
  }

  /** Without a package or a code there is nothing to ask, and no answer counts any more. */
  async ask(packageId: Id | undefined, code: string | undefined): Promise<void> {
    this.wanted = packageId !== undefined && code ? { packageId, code } : undefined;
    const { isBusy } = this.state.get();
    if (isBusy || !this.wanted) return this.state.set({ isBusy });
    let answer: VoucherAnswer<Found> | undefined;
    while (this.wanted && !isSame(answer?.voucher, this.wanted)) {
      this.state.set({ isBusy: true });
      answer = await this.answerFor(this.wanted);
    }
    this.state.set({ isBusy: false, answer: this.wanted && answer });
  }

  /** Another code is being typed: it is asked for when the learner says so, or after the check that is out. */
  change(packageId: Id | undefined, code: string | undefined): void {
    if (this.state.get().isBusy) void this.ask(packageId, code);
    else this.state.set({ isBusy: false });
  }

  private async answerFor(voucher: Voucher): Promise<VoucherAnswer<Found>> {
    try {
      return { voucher, found: await this.find(voucher.packageId, voucher.code) };
    } catch (error) {
      return { voucher, problem: messageOf(error) };
    }
  }
}
