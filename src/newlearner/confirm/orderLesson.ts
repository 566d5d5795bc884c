import { api } from '@/core/api';
import { orderOnce } from '@/core/orderOnce';

/** Orders a lesson together with the package that pays for it. */
export const orderLesson = orderOnce(api.payment.savePurchasePackage);
