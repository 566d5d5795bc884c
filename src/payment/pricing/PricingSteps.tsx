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

const GAP = 16;
/** Long enough to see what was pressed. */
const GLANCE = 200;

/** From the teachers to the payment, below each other. */
export function PricingSteps() {
  const { allPackages, selectedPackage, selectedMethod } = usePricingContext();
  const page = useRef<ScrollViewInstance>(null);
  useScrollToTop(page);
  const methodsAt = useRef(0);
  const showMethods = async () => {
    await wait(GLANCE);
    page.current?.scrollTo({ y: methodsAt.current - GAP, animated: !prefersStillness() });
  };

  const hasTeachers = hasBothKinds(allPackages);
  const first = hasTeachers ? 2 : 1;
  return (
    <KeyboardScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={[styles.steps, isTablet ? styles.tablet : paddedColumn]}
    >
      {hasTeachers && <ChooseTeacherView index={1} />}
      <ListPurchasePackage index={first} onScrollToPaymentMethod={() => void showMethods()} />
      <View onLayout={({ nativeEvent }) => (methodsAt.current = nativeEvent.layout.y)}>
        <PaymentMethodList index={first + 1} />
      </View>
      {selectedPackage && selectedMethod && <CheckoutGlobal plan={selectedPackage} method={selectedMethod} />}
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  steps: { gap: 24, paddingVertical: GAP },
  tablet: { paddingHorizontal: '20%' },
});
