import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { isPurchaseOver } from '@/core/isPurchaseOver';
import { PaymentStatus } from '@/core/model/enums';
import type { Id } from '@/core/model/Id';
import { Newest } from '@/core/Newest';
import { State } from '@/core/State';
import { wait } from '@/core/wait';

const ASKS_AGAIN_AFTER_MS = 5000;

/**
 * Until when a purchase can be paid for. Whether this time is over the service is asked: the device's clock may be
 * wrong, and the learner may have paid elsewhere.
 */
export class PaymentTime {
  /** Unix seconds; 0 until they are known. */
  readonly expiredAt = new State(0);
  private purchaseId: Id;
  private onOver: () => void;
  private newest = new Newest();
  private isPatient = false;

  constructor(purchaseId: Id, onOver: () => void) {
    this.purchaseId = purchaseId;
    this.onOver = onOver;
  }

  ask = async (): Promise<void> => {
    const counts = this.newest.ask();
    try {
      const { data: purchase } = expectSuccess(await api.payment.getDetailPayment(this.purchaseId));
      if (!purchase || !counts()) return;
      if (isPurchaseOver(purchase)) this.onOver();
      else if (purchase.status === PaymentStatus.WAITING_PAYMENT) this.expiredAt.set(purchase.expired_at);
    } catch (error) {
      console.warn('[PAYMENT TIME]', error);
    }
  };

  /** The same for a clock that shows no time left: however often it calls, there is a pause between two questions. */
  askAgain = async (): Promise<void> => {
    if (this.isPatient) return;
    this.isPatient = true;
    await this.ask();
    await wait(ASKS_AGAIN_AFTER_MS);
    this.isPatient = false;
  };

  withdraw = (): void => this.newest.withdraw();
}
