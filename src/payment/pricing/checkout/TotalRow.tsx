/*
 * Shows the total of a plan and subscribes to the voucher state in the pricing context, so the sum
 * follows a voucher without the parent passing anything but the plan.
 */
import { StyleSheet, View } from 'react-native';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { useStateOf } from '@/core/State';
import { I18Text } from '@/ui';
import { Renewed } from '@/ui/motion/Renewed';

import { usePricingContext } from '../PricingProvider';
import { SummaryRow } from './SummaryRow';
import { totalOf } from './summaryOf';

/** What a plan costs, with the voucher if that holds. */
export function TotalRow({ plan }: { plan: SubscriptionPackage }) {
  const { found } = useStateOf(usePricingContext().voucher.state);
  // While no voucher holds, `found` is undefined and the total rests on the plan alone.
  const total = totalOf(plan, found?.preview);
  return (
    <SummaryRow label="Total">
      <View aria-live="polite">
        <Renewed value={total} style={styles.total}>
          <I18Text text={total} size="xl" weight="bold" />
        </Renewed>
      </View>
    </SummaryRow>
  );
}

const styles = StyleSheet.create({
  /** It grows where it stands. */
  total: { alignSelf: 'flex-start' },
});
