import { api } from '@/core/api';
import { orderOnce } from '@/core/orderOnce';

/** One for all checkouts: an order whose answer was lost is known again wherever it is repeated. */
export const buyPackage = orderOnce(api.payment.purchase);
