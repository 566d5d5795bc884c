import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { useParams, useWayOn } from '@/shell/router';
import { KeyboardScrollView, Screen } from '@/ui';

import { BottomBar } from './BottomBar';
import { BottomImageView } from './BottomImageView';
import { HeaderInfoView } from './HeaderInfoView';
import { ListPackagesView } from './ListPackagesView';
import { PaymentProvider } from './PaymentProvider';
import { usePaymentContext } from './usePaymentContext';
import { VoucherInputView } from './VoucherInputView';

/** What one gets, the packages, the coupon, and the way on to the checkout. */
function Page() {
  const { selectedPackage, field } = usePaymentContext();
  const { isBusy, run } = useWayOn(async () => {
    const order = await field.order();
    if (!order) return undefined;
    const reply = await api.payment.getPreviewPurchased(order.packageId, order.coupon);
    const { data } = expectSuccess(reply);
    // Whoever has chosen another package or typed another code by then goes on with that.
    return data && field.isStill(order) ? ['Checkout', { previewPurchased: data }] : undefined;
  });
  return (
    <Screen>
      <KeyboardScrollView style={styles.page}>
        <HeaderInfoView />
        <ListPackagesView />
        <VoucherInputView />
        <BottomImageView />
      </KeyboardScrollView>
      <BottomBar isReady={selectedPackage !== undefined} isLoading={isBusy} onPressContinue={() => void run()} />
    </Screen>
  );
}

/** Where learners in Vietnam choose a package of sessions, with a coupon if they have one. */
export const PaymentInfoScreen = () => (
  <PaymentProvider voucher={useParams('Payment').voucher}>
    <Page />
  </PaymentProvider>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
