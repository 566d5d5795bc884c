import { expectSuccess, serviceClock, v1, v2 } from '../http';
import { type PaymentMethodType, PaymentStatus } from '../model/enums';
import type { Id } from '../model/Id';
import {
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
  voucher_code?: string;
  payment_method: PaymentMethodType;
}

/** A package together with the trial lesson that it is bought for. */
interface PlanPurchase {
  package_id: Id;
  payment_method: PaymentMethodType;
  topic_registration_info: { hash_tag_id: Id; moderator_id: Id; start_time: number; topic_id: Id };
}

const purchased = (id: Id) => v2.get(path`/payment/purchased-packages/${id}`, {}, PurchasedPackage);

export const payment = {
  packageStats: () => v2.get('/payment/package-inventories/stats', {}, PackageStats),
  availablePackageInventories: () =>
    v1.get('/payment/package-inventories/available', { limit: 15 }, [PackageInventory]),
  /** Only the purchases that can still be paid. */
  async filterWaitingPaymentPackages(): Promise<PurchasedPackage[]> {
    const status = PaymentStatus.WAITING_PAYMENT;
    const reply = await v2.get('/payment/purchased-packages', { status }, [PurchasedPackage]);
    return expectSuccess(reply).data.filter(({ expired_at }) => expired_at * 1000 > serviceClock.now());
  },
  getUserPaymentHistory: (next?: string) =>
    v1.get('/payment/purchased-packages', cursorParams(next), [PurchasedPackage]),
  getDetailPayment: purchased,
  paymentPackages: () => v2.get('/payment/subscription-packages', {}, [SubscriptionPackageGroup]),
  getPreviewPurchased: (package_id: Id, voucher_code?: string) =>
    v2.get('/payment/preview-purchase', { package_id, voucher_code }, PreviewPurchased),
  paymentMethods: () => v2.get('/payment/payment-methods', {}, [PaymentMethodInfo]),
  /** A purchase sent again with the same `nonce` counts once. */
  purchase: (fields: Purchase, nonce = String(Date.now())) =>
    v2.post('/payment/purchase', { ...fields, nonce }, PurchaseReply),
  validateVoucher: (package_id: Id, voucher_code: string) =>
    v2.inquire('/payment/validate-voucher', { voucher_code, package_id }),
  getPurchasedPackagesDetail: purchased,
  savePurchasePackage: ({ package_id, payment_method, topic_registration_info }: PlanPurchase, nonce: string) =>
    v2.post('/payment/purchase-plan', { nonce, package_id, payment_method, topic_registration_info }, PurchaseReply),
};
