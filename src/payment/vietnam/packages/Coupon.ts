import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { Id } from '@/core/model/Id';

import { Voucher } from '../../sale/Voucher';

/** Who has stopped typing for so long has probably written the whole code. */
const APPLIES_AFTER_MS = 600;

const validate = async (packageId: Id, code: string): Promise<string> =>
  expectSuccess(await api.payment.validateVoucher(packageId, code)).message ?? '';

interface Order {
  packageId: Id;
  /** One that the service has accepted for this package. */
  coupon?: string;
}

/** A voucher that is checked by itself, and counts only once the service has accepted it. */
export class Coupon extends Voucher<string> {
  constructor(code?: string) {
    super(validate, code);
  }

  /** The code, once the service has accepted it for the chosen package. */
  accepted = (): string | undefined => {
    const { code, found } = this.state.get();
    return found === undefined ? undefined : code;
  };

  override type(text?: string): void {
    super.type(text);
    clearTimeout(this.pause);
    this.pause = setTimeout(this.apply, APPLIES_AFTER_MS);
  }

  /** Nobody loses a discount by being quick: a check that is out is waited for, and one that is due is made now. */
  async order(): Promise<Order | undefined> {
    await (this.pause ? this.apply() : this.checking);
    return this.packageId === undefined ? undefined : { packageId: this.packageId, coupon: this.accepted() };
  }

  /** Nothing else was chosen or typed since. */
  isStill({ packageId, coupon }: Order): boolean {
    const isChecked = !this.pause && !this.state.get().isBusy;
    return isChecked && packageId === this.packageId && coupon === this.accepted();
  }
}
