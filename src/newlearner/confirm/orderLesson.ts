import { api } from '@/core/api';
import type { PlanPurchase } from '@/core/api/payment';
import { expectSuccess, isRefusal } from '@/core/http';
import { PaymentStatus } from '@/core/model/enums';
import type { PurchaseReply } from '@/core/model/paymentRecords';
import { session } from '@/core/session/session';

type Order = Omit<PlanPurchase, 'nonce'>;

/**
 * The last order, until an answer to it has come: sent again for the same choice it keeps its `nonce`, by which the
 * service knows that it is no second one.
 */
let unanswered: { choice: string; nonce: string } | undefined;
session.onEnd(() => {
  unanswered = undefined;
});

/** Orders a lesson together with the package that pays for it. */
export async function orderLesson(order: Order): Promise<PurchaseReply | undefined> {
  const choice = JSON.stringify(order);
  const earlier = unanswered?.choice === choice ? unanswered : undefined;
  const { nonce } = (unanswered = earlier ?? { choice, nonce: String(Date.now()) });
  try {
    const { data } = expectSuccess(await api.payment.savePurchasePackage({ ...order, nonce }));
    unanswered = undefined;
    // The earlier one had arrived, and its time to be paid may be over.
    const isOver = earlier && data?.status === PaymentStatus.CANCELED;
    return isOver ? await orderLesson(order) : data;
  } catch (error) {
    if (isRefusal(error)) unanswered = undefined;
    throw error;
  }
}
