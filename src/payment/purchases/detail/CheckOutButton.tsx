import { StyleSheet } from 'react-native';

import { ApiError } from '@/core/http';
import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { useIsGlobalUser } from '@/core/store/segments';
import { useWayOn } from '@/shell/router';
import { MainButton } from '@/ui';

import { paymentMeans, wayToPay } from './paymentMeans';

interface CheckOutButtonProps {
  /** What the service has said of the purchase, if it has by now. */
  known: PurchasedPackage | undefined;
  ask: () => Promise<PurchasedPackage>;
}

/** Leads to the page where a purchase is paid. What isn't known of it yet is asked for first. */
export function CheckOutButton({ known, ask }: CheckOutButtonProps) {
  const isGlobal = useIsGlobalUser();
  const { isBusy, run } = useWayOn(async () => {
    const way = known && wayToPay(known, isGlobal);
    if (way) return way;
    const purchase = await ask();
    const found = wayToPay(purchase, isGlobal);
    // The page has no address. Whatever else has become of the purchase shows on it by now.
    if (!found && paymentMeans(purchase) === 'page') throw new ApiError('');
    return found;
  });
  return (
    <MainButton
      tx="profile.purchasehistory.checkout"
      look="blue"
      isLoading={isBusy}
      onPress={() => void run()}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  /** All of the row, where it has one for itself. */
  button: { flexGrow: 1 },
});
