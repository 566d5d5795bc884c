import { type Filled, maybe } from './blank';
import type { PackageTag, PaymentMethodType, PaymentStatus, PurchasedNextAction } from './enums';

/** Money. What the service left out is not known: only a 0 that it sent is one. */
export const Amount = maybe(0);

/** Prices in dollars, which the global screens show. */
const DollarPrice = {
  price: Amount,
  session_price: Amount,
  original_price: Amount,
};

const PackageTagInfo = {
  name: '',
  background_color: '',
  text_color: '',
};

/** A package on sale. */
export const SubscriptionPackage = {
  id: 0,
  name: '',
  priority: 0,
  is_recommended: false,
  tags: [PackageTagInfo],
  session_amount: 0,
  time_amount: 0,
  base_time: '',
  /** Percent. */
  discount: 0,
  price: Amount,
  session_price: Amount,
  currency: '',
  initial_price: DollarPrice,
};
export type SubscriptionPackage = Filled<typeof SubscriptionPackage>;

export const SubscriptionPackageGroup = {
  /** 2 native teachers, anything else Philippine ones. */
  moderator_original_type: 0,
  name: '',
  description: '',
  base_sessions: [{ packages: [SubscriptionPackage] }],
};
export type SubscriptionPackageGroup = Filled<typeof SubscriptionPackageGroup>;

/** A package as it was bought. */
export const PackageInfo = {
  id: 0,
  name: '',
  session_amount: 0,
  time_amount: 0,
  base_time: '',
  price: Amount,
  original_price: Amount,
  discount: 0,
  currency: '',
  initial_price: DollarPrice,
  tags: ['' as PackageTag],
  gift_packages: [{ name: '' }],
};
export type PackageInfo = Filled<typeof PackageInfo>;

export const PaymentMethodInfo = {
  payment_method: 0 as PaymentMethodType,
  name: '',
  icon: '',
  /** 1 while it is offered. */
  status: 0,
};
export type PaymentMethodInfo = Filled<typeof PaymentMethodInfo>;

export const Promotion = {
  code: '',
  amount: Amount,
  currency: '',
};
export type Promotion = Filled<typeof Promotion>;

export const PreviewPurchased = {
  package_info: PackageInfo,
  promotions: [Promotion],
  total_price: Amount,
};
export type PreviewPurchased = Filled<typeof PreviewPurchased>;

export const BankInfo = {
  bank: '',
  account_name: '',
  account_number: '',
  branch: maybe(''),
  content_transfer: '',
  qr_url: '',
  image_url: '',
};
export type BankInfo = Filled<typeof BankInfo>;

export const EwalletInfo = {
  type: '',
  bank: '',
  account_name: '',
  account_number: '',
  content_transfer: '',
  payment_url: '',
};
export type EwalletInfo = Filled<typeof EwalletInfo>;

export const PurchasedPackage = {
  id: 0,
  code: '',
  status: 0 as PaymentStatus,
  amount: Amount,
  total_price: Amount,
  currency: '',
  purchased_at: 0,
  expired_at: 0,
  package_info: PackageInfo,
  initial_price: { price: Amount },
  promotions: [Promotion],
  payment_info: PaymentMethodInfo,
  payment_url: '',
  bank_info: [BankInfo],
  ewallet_info: [EwalletInfo],
};
export type PurchasedPackage = Filled<typeof PurchasedPackage>;

export const PurchaseReply = {
  ...PurchasedPackage,
  next_action: 0 as PurchasedNextAction,
};
export type PurchaseReply = Filled<typeof PurchaseReply>;

/** A bought package that the learner is using. */
export const PackageInventory = {
  id: 0,
  expired_at: 0,
  remaining_session: 0,
  package: PackageInfo,
};
export type PackageInventory = Filled<typeof PackageInventory>;

export const PackageStats = {
  total_session_count: 0,
  /** 0 means that all are used up: not to be taken for unknown. */
  remaining_session_count: maybe(0),
  talking_non_native_remaining_session_count: 0,
  talking_native_remaining_session_count: 0,
};
export type PackageStats = Filled<typeof PackageStats>;

/** What a trial booking leads to: 1 booked at once, 2 to be paid for first. */
export const BookingMethodResult = {
  next_action: 0,
  package_info: maybe(PackageInfo),
};
export type BookingMethodResult = Filled<typeof BookingMethodResult>;
