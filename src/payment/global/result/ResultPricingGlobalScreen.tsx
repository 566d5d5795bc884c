import { StyleSheet, View } from 'react-native';

import { PaymentStatus } from '@/core/model/enums';
import { store } from '@/core/store/store';
import { UserActions } from '@/core/store/userSlice';
import { useClosePage, useParams } from '@/shell/router';
import { FailureView, KeyboardScrollView, MainButton, Outlook, Screen, useFocusKept } from '@/ui';
import { column } from '@/ui/layout/column';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { paymentMeans } from '../../purchases/detail/paymentMeans';
import { LoadingPurchase } from '../../purchases/LoadingPurchase';
import { usePurchase } from '../../purchases/usePurchase';
import { PurchaseResult } from './PurchaseResult';
import { TopBarGlobalView } from './TopBarGlobalView';
import { TrackingPricingGlobal } from './TrackingPricingGlobal';
import { useNewsAfterPayment } from './useNewsAfterPayment';

/** What has become of a purchase, for learners from abroad. */
export function ResultPricingGlobalScreen() {
  useFocusKept();
  const { id, event } = useParams('PricingResult');
  useNewsAfterPayment(event);
  const { purchase, problem, refresh } = usePurchase(id, event);
  const isPaid = purchase?.status === PaymentStatus.SUCCESS;
  const close = useClosePage();
  const leave = () => {
    // Whoever has bought something isn't offered a first lesson again.
    if (isPaid) store.dispatch(UserActions.updateIsTestTrail(false));
    close();
  };
  const isDone = purchase && !paymentMeans(purchase);
  return (
    <Screen safeAreaEdges={isPaid ? ['top'] : ['top', 'bottom']}>
      <TrackingPricingGlobal detail={purchase} />
      <TopBarGlobalView onBack={leave} />
      <KeyboardScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.place}>
          <View style={styles.card}>
            {purchase && <PurchaseResult purchase={purchase} />}
            {!purchase && (problem ? <FailureView error={problem} onRetry={refresh} /> : <LoadingPurchase />)}
            <MainButton
              label="Back to main screen"
              look={isDone ? 'primary' : 'quiet'}
              onPress={leave}
              style={styles.back}
            />
          </View>
        </View>
        {isPaid && <Outlook tavo="registersuccess" isAtEdge />}
      </KeyboardScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLOR.background[500] },
  content: { flexGrow: 1 },
  place: { flexGrow: 1, justifyContent: isTablet ? 'center' : undefined, padding: SPACE.page },
  card: { ...column, maxWidth: 560, gap: 20, padding: 20, borderRadius: 16, backgroundColor: COLOR.white },
  /** As wide as the card, also at 200 % zoom. */
  back: { minWidth: 0 },
});
