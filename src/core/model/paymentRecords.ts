import type { PackageTag, PaymentMethodType, PaymentStatus, PurchasedNextAction } from './enums';

/** Prices in dollars, which the global screens show. */
export interface DollarPrice {
  price: number;
  session_price: number;
  original_price: number;
}

export interface PackageTagInfo {
  name: string;
  background_color: string;
  text_color: string;
}

/** A package on sale. */
export interface SubscriptionPackage {
  id: number;
  name: string;
  priority: number;
  is_recommended: boolean;
  tags: PackageTagInfo[];
  session_amount: number;
  time_amount: number;
  base_time: string;
  /** Percent. */
  discount: number;
  price: number;
  session_price: number;
  currency: string;
  initial_price: DollarPrice;
}

export interface SubscriptionPackageGroup {
  /** 2 native teachers, anything else Philippine ones. */
  moderator_original_type: number;
  name: string;
  description: string;
  base_sessions: { packages: SubscriptionPackage[] }[];
}

/** A package as it was bought. */
export interface PackageInfo {
  id: number;
  name: string;
  session_amount: number;
  time_amount: number;
  base_time: string;
  price: number;
  original_price: number;
  discount: number;
  currency: string;
  initial_price: DollarPrice;
  tags: PackageTag[];
  gift_packages: { name: string }[];
}

export interface PaymentMethodInfo {
  payment_method: PaymentMethodType;
  name: string;
  icon: string;
  /** 1 while it is offered. */
  status: number;
}

export interface Promotion {
  code: string;
  amount: number;
  currency: string;
}

export interface PreviewPurchased {
  package_info: PackageInfo;
  promotions: Promotion[];
  total_price: number;
}

export interface BankInfo {
  bank: string;
  account_name: string;
  account_number: string;
  branch?: string;
  content_transfer: string;
  qr_url: string;
  image_url: string;
}

export interface EwalletInfo {
  type: string;
  bank: string;
  account_name: string;
  account_number: string;
  content_transfer: string;
  payment_url: string;
}

export interface PurchasedPackage {
  id: number;
  code: string;
  status: PaymentStatus;
  amount: number;
  total_price: number;
  currency: string;
  purchased_at: number;
  expired_at: number;
  package_info: PackageInfo;
  initial_price: { price: number };
  promotions: Promotion[];
  payment_info: PaymentMethodInfo;
  payment_url: string;
  bank_info: BankInfo[];
  ewallet_info: EwalletInfo[];
}

export interface PurchaseReply extends PurchasedPackage {
  next_action: PurchasedNextAction;
}

/** A bought package that the learner is using. */
export interface PackageInventory {
  id: number;
  expired_at: number;
  remaining_session: number;
  package: PackageInfo;
}

export interface PackageStats {
  total_session_count: number;
  remaining_session_count: number;
  talking_non_native_remaining_session_count: number;
  talking_native_remaining_session_count: number;
}

/** What a trial booking leads to: 1 booked at once, 2 to be paid for first. */
export interface BookingMethodResult {
  next_action: number;
  package_info?: PackageInfo;
}
