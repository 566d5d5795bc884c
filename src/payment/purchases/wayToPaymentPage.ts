import type { PackageInfo, PurchasedPackage } from '@/core/model/paymentRecords';
import type { Destination } from '@/shell/router';

interface Payable extends Pick<PurchasedPackage, 'id' | 'payment_url'> {
  package_info: Pick<PackageInfo, 'time_amount' | 'base_time'>;
}

/** The web page on which a purchase is paid. It hears how long the package lasts, as "3month", for its own reports. */
export function wayToPaymentPage({ id, payment_url, package_info }: Payable, isGlobal: boolean): Destination {
  const { time_amount, base_time } = package_info;
  const packageTime = time_amount && base_time ? `${time_amount}${base_time}` : undefined;
  const params = { id, payment_url, packageTime };
  return isGlobal ? ['PricingWebView', params] : ['PaymentWebView', params];
}
