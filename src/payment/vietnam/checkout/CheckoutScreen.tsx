import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PaymentMethodInfo } from '@/core/model/paymentRecords';
import { useIsGlobalUser } from '@/core/store/segments';
import { useParams, useWayOn } from '@/shell/router';
import { Divider, KeyboardScrollView, MainButton, Screen } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

import { buyPackage } from '../../purchases/buyPackage';
import { ListPaymentMethodView } from './ListPaymentMethodView';
import { orderOf } from './orderOf';
import { pageAfter } from './pageAfter';
import { PreviewPackageView } from './PreviewPackageView';

/** How to pay for the chosen package, and what it costs in the end. */
export function CheckoutScreen() {
  const { previewPurchased } = useParams('Checkout');
  const [method, setMethod] = useState<PaymentMethodInfo>();
  const isGlobal = useIsGlobalUser();
  const { isBusy, run: buy } = useWayOn(async (by: PaymentMethodInfo) => {
    const purchased = await buyPackage(orderOf(previewPurchased, by), previewPurchased.total_price);
    return purchased && pageAfter(purchased, isGlobal);
  });
  return (
    <Screen safeAreaEdges={['bottom']}>
      <KeyboardScrollView style={styles.page}>
        <View style={styles.part}>
          <ListPaymentMethodView selectedMethod={method} setSelectedMethod={setMethod} />
        </View>
        <View style={styles.band} />
        <View style={styles.part}>
          <PreviewPackageView previewPackage={previewPurchased} />
        </View>
      </KeyboardScrollView>
      <Divider />
      <View style={styles.foot}>
        <MainButton
          tx="profile.purchasehistory.checkout"
          look="blue"
          disabled={!method}
          isLoading={isBusy}
          onPress={() => method && void buy(method)}
          style={styles.button}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  part: paddedColumn,
  band: { height: 8, backgroundColor: COLOR.gray[100] },
  foot: { ...paddedColumn, paddingVertical: 16 },
  button: { minHeight: 52, borderRadius: 26 },
});
