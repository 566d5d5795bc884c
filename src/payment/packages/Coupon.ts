import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { State } from '@/core/State';

import { VoucherCheck } from '../sale/VoucherCheck';

/** Who has stopped typing for so long has probably written the whole code. */
const PAUSE = 600;

const validate = async (packageId: Id, code: string): Promise<string> =>
  expectSuccess(await api.payment.validateVoucher(packageId, code)).message ?? '';

export interface Order {
  packageId: Id;
  /** One that the service has accepted for this package. */
  coupon?: string;
}

/** The code in the field, and what it is worth for the chosen package: checked by itself, and at once by `apply`. */
export class Coupon {
  readonly code: State<string>;
  readonly check = new VoucherCheck(validate);
  private packageId?: Id;
  private pause?: ReturnType<typeof setTimeout>;

  constructor(code = '') {
    this.code = new State(code);
  }

  type(text: string): void {
    this.code.set(text.replace(/\s+/, ''));
    void this.check.ask(undefined, undefined);
    clearTimeout(this.pause);
    this.pause = setTimeout(this.apply, PAUSE);
  }

  apply = (): void => {
    clearTimeout(this.pause);
    this.pause = undefined;
    void this.check.ask(this.packageId, this.code.get());
  };

  choose(packageId: Id | undefined): void {
    this.packageId = packageId;
    this.apply();
  }

  /**
   * Nobody loses a discount by being quick, or by a connection that was gone for a moment: a check that is out is waited
   * for, and one that is due or has failed is made now.
   */
  async order(): Promise<Order | undefined> {
    if (this.pause || this.check.state.get().answer?.problem) this.apply();
    await this.checked();
    return this.packageId === undefined ? undefined : { packageId: this.packageId, coupon: this.accepted };
  }

  /** Nothing else was chosen or typed since. */
  isStill({ packageId, coupon }: Order): boolean {
    const isChecked = !this.pause && !this.check.state.get().isBusy;
    return isChecked && packageId === this.packageId && coupon === this.accepted;
  }

  private get accepted(): string | undefined {
    const { answer } = this.check.state.get();
    return answer?.problem === undefined ? answer?.voucher.code : undefined;
  }

  private checked(): Promise<void> {
    const { state } = this.check;
    return new Promise((resolve) => {
      if (!state.get().isBusy) return resolve();
      const stop = state.subscribe(({ isBusy }) => {
        if (isBusy) return;
        stop();
        resolve();
      });
    });
  }
}
