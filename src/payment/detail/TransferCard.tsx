import type { PurchasedPackage } from '@/core/model/paymentRecords';

import { PurchaseDetailItem } from '../transfer/PurchaseDetailItem';
import { PartCard } from './PartCard';

/** Where the money is to go, for a purchase that waits for a transfer. */
export const TransferCard = ({ purchase, to }: { purchase: PurchasedPackage; to: 'bank' | 'ewallet' }) => (
  <PartCard>
    <PurchaseDetailItem type={to} item={purchase.bank_info} wallet={purchase.ewallet_info} detail={purchase} />
  </PartCard>
);
