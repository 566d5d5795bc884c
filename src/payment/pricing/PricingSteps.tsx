import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { wait } from '@/core/wait';
import { KeyboardScrollView } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { isTablet } from '@/ui/layout/deviceLayout';
import { prefersStillness } from '@/ui/motion/prefersStillness';

import { CheckoutGlobal } from './checkout/CheckoutGlobal';
import { ChooseTeacherView } from './ChooseTeacherView';
import { ListPurchasePackage } from './ListPurchasePackage';
import { PaymentMethodList } from './PaymentMethodList';
import { hasBothKinds } from './plans';
import { usePricingContext } from './PricingProvider';

const EDGE = 16;
const GAP = 24;
/** Long enough to see what was pressed. */
const GLANCE = 200;

/** From the teachers to the payment, below each other. */
export function PricingSteps() {
  const { allPackages, selectedPackage, selectedMethod } = usePricingContext();
  const page = useRef<ScrollViewInstance>(null);
  useScrollToTop(page);
  const plansEnd = useRef(0);
  const showMethods = async () => {
    await wait(GLANCE);
    page.current?.scrollTo({ y: plansEnd.current + GAP - EDGE, animated: !prefersStillness() });
  };

  // Most learners can choose between both: what comes then doesn't push the plans down.
  const isComing = allPackages.native.length + allPackages.nonNative.length === 0;
  const hasTeachers = isComing || hasBothKinds(allPackages);
  const first = hasTeachers ? 2 : 1;
  return (
    <KeyboardScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={[styles.steps, isTablet ? styles.tablet : paddedColumn]}
    >
      <View
        // A browser tells when a view has grown, not when it has moved: so this one is asked, not the one below.
        onLayout={({ nativeEvent: { layout } }) => (plansEnd.current = layout.y + layout.height)}
        style={styles.plans}
      >
        {hasTeachers && <ChooseTeacherView index={1} />}
        <ListPurchasePackage index={first} onScrollToPaymentMethod={() => void showMethods()} />
      </View>
      <PaymentMethodList index={first + 1} />
      {selectedPackage && selectedMethod && <CheckoutGlobal plan={selectedPackage} method={selectedMethod} />}
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  steps: { gap: GAP, paddingVertical: EDGE },
  plans: { gap: GAP },
  tablet: { paddingHorizontal: '20%' },
});
