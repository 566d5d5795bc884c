import { api } from '../api';
import { expectSuccess } from '../http';
import { useCached } from './useCached';

/** The packages on sale for this learner, by kind of teacher. */
export const useSubscriptionPackages = () =>
  useCached({
    queryKey: ['Subscription_Packages'],
    queryFn: () => api.payment.paymentPackages().then(expectSuccess),
  });

/** The ways in which this learner can pay. */
export const usePaymentMethods = () =>
  useCached({
    queryKey: ['Payment_Methods'],
    queryFn: () => api.payment.paymentMethods().then(expectSuccess),
  });
