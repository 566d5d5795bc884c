/*
 * Lists the ways to pay as a radio group, with the list and the choice taken from the pricing
 * context. As with the plans, an empty list gives a skeleton during a fetch and a failure with a
 * retry after it. The `ref` goes through to the card of the step, which lets `PricingSteps`
 * measure where to scroll.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { AutoImage, FailureView, I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { ChoiceCard } from '../../sale/ChoiceCard';
import { PaymentMethodSkeletonView } from './PaymentMethodSkeletonView';
import { StepCard } from './StepCard';
import { usePricingContext } from './usePricingContext';

/** The ways to pay, of which the first one is chosen unless the learner says so. */
export function PaymentMethodList({ index, ref }: { index: number; ref: Ref<HostInstance> }) {
  // The title is translated here, not in the heading, because the radio group needs the same text
  // as its label.
  const { t } = useTranslation();
  const title = t('payment.methods.title');
  // `selectedMethod` is compared by identity, so it has to be an object out of `paymentMethod`; an
  // equal copy would leave no row marked. `methods` is the request behind the list and tells of
  // fetching and errors.
  const { methods, paymentMethod, selectedMethod, setSelectedPaymentMethod } = usePricingContext();
  return (
    <StepCard ref={ref} index={index} title={title}>
      {paymentMethod.length === 0 && methods.isFetching && <PaymentMethodSkeletonView />}
      {paymentMethod.length === 0 && !methods.isFetching && (
        <FailureView isQuiet error={methods.error} onRetry={() => void methods.refetch()} />
      )}
      {paymentMethod.length > 0 && (
        <View role="radiogroup" aria-label={title} style={styles.list}>
          {paymentMethod.map((method) => (
            <ChoiceCard
              key={method.payment_method}
              isChosen={method === selectedMethod}
              onPress={() => setSelectedPaymentMethod(method)}
              style={styles.row}
            >
              <I18Text text={method.name} weight="medium" style={styles.name} />
              <AutoImage source={method.icon} maxWidth={72} maxHeight={24} />
            </ChoiceCard>
          ))}
        </View>
      )}
    </StepCard>
  );
}

const styles = StyleSheet.create({
  list: { gap: SPACE.cards },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    padding: 8,
    paddingHorizontal: SPACE.card,
  },
  name: { flex: 1 },
});
