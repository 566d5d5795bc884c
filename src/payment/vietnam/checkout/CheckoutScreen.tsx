import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PaymentMethodInfo } from '@/core/model/paymentRecords';
import { useParams } from '@/shell/router';
import { Divider, KeyboardScrollView, MainButton, Screen } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

import { ListPaymentMethodView } from './ListPaymentMethodView';
import { PreviewPackageView } from './PreviewPackageView';
import { useCheckout } from './useCheckout';

/** How to pay for the chosen package, and what it costs in the end. */
export function CheckoutScreen() {
  const { previewPurchased } = useParams('Checkout');
  const [method, setMethod] = useState<PaymentMethodInfo>();
  const { isBusy, run } = useCheckout(previewPurchased);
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
          onPress={() => method && void run(method)}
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
