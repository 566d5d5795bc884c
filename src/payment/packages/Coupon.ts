import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';
import { State } from '@/core/State';

import { VoucherCheck } from '../voucher/VoucherCheck';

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

  isFor = (packageId: Id): boolean => packageId === this.packageId;

  /** Waits for a check that is out, or due: nobody loses a discount by being quick. */
  async order(): Promise<Order | undefined> {
    if (this.pause) this.apply();
    await this.checked();
    if (this.packageId === undefined) return undefined;
    const { answer } = this.check.state.get();
    return { packageId: this.packageId, coupon: answer?.problem === undefined ? answer?.voucher.code : undefined };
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
