/*
 * Offers the way to pay that `paymentMeans` finds for a purchase. Without one nothing is drawn;
 * for 'page' there is a button that runs the check-out; otherwise the details of the transfer are
 * shown, with a button for a Momo wallet.
 */
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { MainButton } from '@/ui';

import { PurchaseDetailItem } from '../transfer/PurchaseDetailItem';
import { MomoButton } from './MomoButton';
import { PartCard } from './PartCard';
import { paymentMeans } from './paymentMeans';

interface PaymentCardProps {
  purchase: PurchasedPackage;
  /**
   * The button doesn't wait for the promise of `run`; `isBusy` is what shows that it is under way.
   */
  checkOut: { isBusy: boolean; run: () => Promise<boolean> };
}

/** The way to pay a purchase that waits for it. */
export function PaymentCard({ purchase, checkOut }: PaymentCardProps) {
  const { bank_info, ewallet_info, payment_info } = purchase;
  const means = paymentMeans(purchase);
  if (!means) return null;
  if (means === 'page') {
    return (
      <PartCard>
        <MainButton
          tx="profile.purchasehistory.checkout"
          look="blue"
          isLoading={checkOut.isBusy}
          onPress={() => void checkOut.run()}
        />
      </PartCard>
    );
  }
  // Only the first wallet can bring the button. An empty list leaves `wallet` undefined, and no
  // button is drawn.
  const [wallet] = ewallet_info;
  return (
    <PartCard>
      <PurchaseDetailItem type={means} item={bank_info} wallet={ewallet_info} detail={purchase} />
      {wallet?.type === 'momo' && <MomoButton icon={payment_info.icon} address={wallet.payment_url} />}
    </PartCard>
  );
}
