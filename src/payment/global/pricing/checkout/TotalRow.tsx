import { StyleSheet, View } from 'react-native';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { I18Text } from '@/ui';
import { Renewed } from '@/ui/motion/Renewed';

import { usePricingContext } from '../usePricingContext';
import { totalText } from './summaryOf';
import { SummaryRow } from './SummaryRow';

/** What a plan costs, with the voucher if that holds. */
export function TotalRow({ plan }: { plan: SubscriptionPackage }) {
  const total = totalText(plan, usePricingContext().preview);
  if (!total) return null;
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
