import { v1, v2 } from '../http';
import { type PaymentMethodType, PaymentStatus } from '../model/enums';
import type { Id } from '../model/Id';
import type {
  PackageInventory,
  PackageStats,
  PaymentMethodInfo,
  PreviewPurchased,
  PurchasedPackage,
  PurchaseReply,
  SubscriptionPackageGroup,
} from '../model/paymentRecords';
import { cursorParams } from './cursor';
import { path } from './path';

interface Purchase {
  package_id: Id;
  payment_method: PaymentMethodType;
  voucher_code?: string;
}

/** A package together with the trial lesson that it is bought for. */
export interface PlanPurchase {
  /** Milliseconds as text, so that a repeated request counts once. */
  nonce: string;
  package_id: Id;
  payment_method: PaymentMethodType;
  topic_registration_info: { hash_tag_id: Id; moderator_id: Id; start_time: number; topic_id: Id };
}

const purchased = (id: Id) => v2.get<PurchasedPackage>(path`/payment/purchased-packages/${id}`);

export const payment = {
  packageStats: () => v2.get<PackageStats>('/payment/package-inventories/stats'),
  availablePackageInventories: () =>
    v1.get<PackageInventory[]>('/payment/package-inventories/available', { limit: 15 }),
  /** Only the purchases that can still be paid. */
  async filterWaitingPaymentPackages(): Promise<PurchasedPackage[] | undefined> {
    const status = PaymentStatus.WAITING_PAYMENT;
    const { data } = await v2.get<PurchasedPackage[] | undefined>('/payment/purchased-packages', { status });
    return data?.filter(({ expired_at }) => expired_at * 1000 > Date.now());
  },
  getUserPaymentHistory: (next?: string) =>
    v1.get<PurchasedPackage[]>('/payment/purchased-packages', cursorParams(next)),
  getDetailPayment: purchased,
  paymentPackages: () => v2.get<SubscriptionPackageGroup[]>('/payment/subscription-packages'),
  getPreviewPurchased: (package_id: Id, voucher_code?: string) =>
    v2.get<PreviewPurchased>('/payment/preview-purchase', { package_id, voucher_code }),
  paymentMethods: () => v2.get<PaymentMethodInfo[]>('/payment/payment-methods'),
  purchase: (fields: Purchase) => v2.post<PurchaseReply>('/payment/purchase', { ...fields, nonce: String(Date.now()) }),
  validateVoucher: (package_id: Id, voucher_code: string) =>
    v2.post('/payment/validate-voucher', { voucher_code, package_id }),
  getPurchasedPackagesDetail: purchased,
  savePurchasePackage: ({ nonce, package_id, payment_method, topic_registration_info }: PlanPurchase) =>
    v2.post<PurchaseReply>('/payment/purchase-plan', { nonce, package_id, payment_method, topic_registration_info }),
};
