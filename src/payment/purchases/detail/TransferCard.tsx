import type { PurchasedPackage } from '@/core/model/paymentRecords';

import { PurchaseDetailItem } from '../transfer/PurchaseDetailItem';
import { MomoButton } from './MomoButton';
import { PartCard } from './PartCard';

/** Where the money is to go, for a purchase that waits for a transfer. */
export function TransferCard({ purchase, to }: { purchase: PurchasedPackage; to: 'bank' | 'ewallet' }) {
  const { bank_info, ewallet_info, payment_info } = purchase;
  const wallet = to === 'ewallet' ? ewallet_info[0] : undefined;
  return (
    <PartCard>
      <PurchaseDetailItem type={to} item={bank_info} wallet={ewallet_info} detail={purchase} />
      {wallet?.type === 'momo' && <MomoButton icon={payment_info.icon} address={wallet.payment_url} />}
    </PartCard>
  );
}
