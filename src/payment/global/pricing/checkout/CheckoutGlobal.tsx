import { StyleSheet, View } from 'react-native';

import type { PaymentMethodInfo, SubscriptionPackage } from '@/core/model/paymentRecords';
import { Divider, I18Text, I18TextMarkdown, Icon, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import { usePricingContext } from '../usePricingContext';
import { summaryOf } from './summaryOf';
import { SummaryRow } from './SummaryRow';
import { TotalRow } from './TotalRow';
import { useBuyPlan } from './useBuyPlan';
import { VoucherRow } from './VoucherRow';

interface CheckoutGlobalProps {
  plan: SubscriptionPackage;
  method: PaymentMethodInfo;
}

/** What was chosen, what it costs, and the way to the payment. */
export function CheckoutGlobal({ plan, method }: CheckoutGlobalProps) {
  const { teacher, time } = usePricingContext();
  const { isBusy, run: buy } = useBuyPlan();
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
      <MainButton label="Confirm" isLoading={isBusy} onPress={() => void buy(plan, method)} style={styles.confirm} />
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
