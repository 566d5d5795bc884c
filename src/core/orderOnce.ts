import { type Envelope, expectSuccess, isRefusal } from './http';
import { PaymentStatus } from './model/enums';
import type { PurchaseReply } from './model/paymentRecords';
import { session } from './session/session';

type SendOrder<Order> = (order: Order, nonce: string) => Promise<Envelope<PurchaseReply | undefined>>;

/**
 * Orders what has to be paid for. An order whose answer was lost keeps its `nonce` when the same choice is sent again:
 * by that the service knows that it is no second one.
 */
export function orderOnce<Order>(send: SendOrder<Order>): (order: Order) => Promise<PurchaseReply | undefined> {
  let unanswered: { choice: string; nonce: string } | undefined;
  session.onEnd(() => {
    unanswered = undefined;
  });

  return async function place(order): Promise<PurchaseReply | undefined> {
    const choice = JSON.stringify(order);
    const earlier = unanswered?.choice === choice ? unanswered : undefined;
    const { nonce } = (unanswered = earlier ?? { choice, nonce: String(Date.now()) });
    try {
      const { data } = expectSuccess(await send(order, nonce));
      unanswered = undefined;
      // The earlier one had arrived, and may be one that nobody can pay any more.
      const isOver = earlier && (data?.status === PaymentStatus.CANCELED || data?.status === PaymentStatus.FAILURE);
      return isOver ? await place(order) : data;
    } catch (error) {
      if (isRefusal(error)) unanswered = undefined;
      throw error;
    }
  };
}
