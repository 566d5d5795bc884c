import { api } from '@/core/api';
import { ApiError } from '@/core/http';
import { isPurchaseOver } from '@/core/isPurchaseOver';
import { write } from '@/core/write';

const purchase = write(api.payment.purchase, { nonce: true, isOver: isPurchaseOver });

/** Buys a package, once its `total` is known. After a lost answer the same choice is no second purchase. */
export async function buyPackage(order: Parameters<typeof purchase>[0], total: number | undefined) {
  if (total === undefined) throw new ApiError('');
  return (await purchase(order)).data;
}
