import { StyleSheet, View } from 'react-native';

import { PurchasedNextAction } from '@/core/model/enums';
import type { PaymentMethodInfo, SubscriptionPackage } from '@/core/model/paymentRecords';
import { useWayOn } from '@/shell/router';
import { Divider, I18Text, I18TextMarkdown, Icon, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import { buyPackage } from '../../../purchases/buyPackage';
import { wayToPaymentPage } from '../../../purchases/wayToPaymentPage';
import { usePricingContext } from '../usePricingContext';
import { summaryOf, totalOf } from './summaryOf';
import { SummaryRow } from './SummaryRow';
import { TotalRow } from './TotalRow';
import { VoucherRow } from './VoucherRow';

interface CheckoutGlobalProps {
  plan: SubscriptionPackage;
  method: PaymentMethodInfo;
}

/** What was chosen, what it costs, and the way to the payment. */
export function CheckoutGlobal({ plan, method }: CheckoutGlobalProps) {
  const { teacher, time, coupon, preview } = usePricingContext();
  const { isBusy, run: buy } = useWayOn(async () => {
    // A code that nobody has checked goes along: the service decides.
    const order = {
      package_id: plan.id,
      ...(coupon && { voucher_code: coupon }),
      payment_method: method.payment_method,
    };
    const purchase = await buyPackage(order, totalOf(plan, preview));
    if (purchase?.next_action !== PurchasedNextAction.FOLLOW_PAYMENT_URL) return undefined;
    const { id, payment_url } = purchase;
    return wayToPaymentPage({ id, payment_url, package_info: plan }, true);
  });
  return (
    <View style={styles.card}>
      <I18Text text="Checkout" role="heading" size={20} weight="medium" />
      {summaryOf(plan, teacher, time).map(([label, value]) => (
        <SummaryRow key={label} label={label}>
          <I18Text text={value} weight="medium" />
        </SummaryRow>
      ))}
      <VoucherRow />
      <Divider />
      <TotalRow plan={plan} />
      <MainButton label="Confirm" isLoading={isBusy} onPress={() => void buy()} style={styles.confirm} />
      <I18TextMarkdown tx="payment.confirmNote" align="center" colors={{ body: INK.gray }} sizes={{ body: 'xs' }} />
      <View style={styles.promise}>
        <Icon icon="knightshieldglobal" size={32} />
        <I18Text text="All plans are covered by a 30-day money-back guarantee" size="xs" style={styles.words} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.blocks, borderRadius: 16, padding: SPACE.card, backgroundColor: COLOR.white },
  promise: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  words: { flexShrink: 1 },
  /** As wide as the card, also at 200 % zoom. */
  confirm: { minWidth: 0 },
});
