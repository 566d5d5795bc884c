import { api } from '@/core/api';
import { orderOnce } from '@/core/orderOnce';

/** Buys a package; one whose answer was lost is not bought twice. */
export const buyPackage = orderOnce(api.payment.purchase);
