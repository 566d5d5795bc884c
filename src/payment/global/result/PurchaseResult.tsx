import { StyleSheet, View } from 'react-native';

import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { dollarText } from '@/core/text';
import { Divider, I18Text } from '@/ui';

import { paymentMeans } from '../../purchases/detail/paymentMeans';
import { DetailStatusPaymentCard } from '../../purchases/DetailStatusPaymentCard';
import { TransactionCode } from '../../purchases/TransactionCode';
import { AwaitedPayment } from './AwaitedPayment';
import { BoughtPackage } from './BoughtPackage';

/** A purchase as it stands, and the way to pay for it while it waits. */
export function PurchaseResult({ purchase }: { purchase: PurchasedPackage }) {
  const total = dollarText(purchase.initial_price.price, 'behind');
  return (
    <>
      <DetailStatusPaymentCard status={purchase.status} />
      <TransactionCode label="Transaction Code:" code={purchase.code} align="center" />
      <Divider />
      <BoughtPackage bought={purchase.package_info} />
      {total && (
        <>
          <Divider />
          <View style={styles.total}>
            <I18Text text="Total money" weight="medium" />
            <I18Text text={total} size="xl" weight="bold" />
          </View>
        </>
      )}
      {paymentMeans(purchase) && <AwaitedPayment purchase={purchase} />}
    </>
  );
}

const styles = StyleSheet.create({
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
