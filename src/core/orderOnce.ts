import type { Sent } from './http';
import { ApiError } from './http';
import { isPurchaseOver } from './isPurchaseOver';
import type { PurchaseReply } from './model/paymentRecords';
import { write } from './write';

type SendOrder<Order> = (order: Order, nonce: string) => Promise<Sent<PurchaseReply | undefined>>;

/**
 * Orders what has to be paid for, once its `total` is known. After a lost answer the same choice is no second order,
 * unless the first one can't be paid any more.
 */
export function orderOnce<Order>(send: SendOrder<Order>) {
  const place = write(send, { nonce: true, isOver: (purchase) => purchase !== undefined && isPurchaseOver(purchase) });
  return async (order: Order, total: number | undefined): Promise<PurchaseReply | undefined> => {
    if (total === undefined) throw new ApiError('');
    return (await place(order)).data;
  };
}
