import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import { $router, useParams } from '@/shell/router';
import { Divider, I18Text, KeyboardScrollView, MainButton, Screen } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';

import { paymentMeans } from '../../purchases/detail/paymentMeans';
import { TransactionCode } from '../../purchases/TransactionCode';
import { PurchaseDetailItem } from '../../purchases/transfer/PurchaseDetailItem';
import { usePurchase } from '../../purchases/usePurchase';
import { useResultAfterLesson } from '../../purchases/useResultAfterLesson';
import { showHistory } from './showHistory';

/** Once nobody should transfer money for it any more, the purchase's own page tells what has become of it. */
function useWayToResult(id: Id): void {
  const { purchase } = usePurchase(id);
  const closed = purchase && !paymentMeans(purchase) ? purchase : undefined;
  const isInFront = useIsFocused();
  useEffect(() => {
    if (closed && isInFront) $router.replace('PurchaseDetail', { id, temp: closed });
  }, [closed, isInFront, id]);
}

/** Where to transfer the money for a purchase, right after it was made. */
export function PaymentBankInfoScreen() {
  const { id, code, total_price, currency, bank_info, ewallet_info } = useParams('PaymentBankInfo').purchased;
  useWayToResult(id);
  useResultAfterLesson('PurchaseDetail', { id });
  const detail = { amount: total_price, currency };
  const navigation = useNavigation();
  // A swipe along the banks doesn't leave the page.
  useLayoutEffect(() => navigation.setOptions({ fullScreenGestureEnabled: false }), [navigation]);
  const isLow = useIsLow();
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      {!isLow && (
        <>
          <View style={styles.bar}>
            <Head code={code} />
          </View>
          <Divider />
        </>
      )}
      <KeyboardScrollView style={styles.page} contentContainerStyle={styles.content}>
        {isLow && <Head code={code} />}
        <I18Text tx="payment.profile_waiting_payment_notice" />
        <PurchaseDetailItem item={bank_info} detail={detail} />
        <PurchaseDetailItem type="ewallet" wallet={ewallet_info} detail={detail} />
        <MainButton tx="common.confirmed" onPress={showHistory} style={styles.button} />
      </KeyboardScrollView>
      <Divider />
      <View style={styles.bar}>
        <MainButton tx="common.back_to_home" look="quiet" onPress={$router.popToRoot} style={styles.button} />
      </View>
    </Screen>
  );
}

const Head = ({ code }: { code: string }) => (
  <View style={styles.head}>
    <I18Text tx="payment.bank_info_title" role="heading" aria-level={1} size="lg" weight="bold" />
    <TransactionCode code={code} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { ...paddedColumn, paddingVertical: 12 },
  head: { gap: 4 },
  content: { ...paddedColumn, gap: SPACE.blocks, paddingVertical: 16 },
  button: { minHeight: 52, borderRadius: 26 },
});
