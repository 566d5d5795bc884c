/*
 * Lays out the choice of a plan as one scrolling page, with a checkout that appears once both a
 * package and a payment method are selected. The selections are read from the pricing context
 * rather than kept here. Picking a package scrolls down to the payment methods, at a position that
 * layout has stored in a ref.
 */
import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { wait } from '@/core/wait';
import { I18Text, KeyboardScrollView, Screen } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { isTablet } from '@/ui/layout/deviceLayout';
import { prefersStillness } from '@/ui/motion/prefersStillness';
import { COLOR } from '@/ui/theme';

import { CheckoutGlobal } from './checkout/CheckoutGlobal';
import { ChooseTeacherView } from './ChooseTeacherView';
import { ListPurchasePackage } from './ListPurchasePackage';
import { PaymentMethodList } from './PaymentMethodList';
import { hasBothKinds } from './plans';
import { usePricingContext } from './PricingProvider';
import { useHandedCoupon } from './useHandedCoupon';

const GAP = 16;
/** Long enough to see what was pressed. */
const GLANCE = 200;

/** One page, from the teachers to the payment. */
export function UIPricingView() {
  const navigation = useNavigation();
  const isTab = navigation.getState()?.type === 'tab';
  // In a tab the page draws its own title, so the navigator's header is switched on elsewhere
  // only. A layout effect sets it before the paint, so the header doesn't jump in afterwards.
  useLayoutEffect(() => {
    if (!isTab) navigation.setOptions({ headerShown: true, headerShadowVisible: false, title: '' });
  }, [isTab, navigation]);

  const page = useRef<ScrollViewInstance>(null);
  useScrollToTop(page);
  // Written by onLayout of the view around the methods. A ref, since a new position needs no
  // render.
  const methodsAt = useRef(0);
  const showMethods = async () => {
    await wait(GLANCE);
    // Stops 16 short of the methods: a top at 600 scrolls to 584. The page may be gone after the
    // wait, hence the optional call.
    page.current?.scrollTo({ y: methodsAt.current - GAP, animated: !prefersStillness() });
  };

  useHandedCoupon();
  const { allPackages, selectedPackage, selectedMethod } = usePricingContext();
  // Number of the package step. With both kinds the teachers are 1, the packages 2 and the methods
  // 3; otherwise the packages are 1 and the methods 2.
  const first = hasBothKinds(allPackages) ? 2 : 1;
  return (
    <Screen safeAreaEdges={isTab ? ['top'] : ['bottom']} backgroundColor={COLOR.background[500]}>
      {isTab && <I18Text tx="tabbar.pricing" role="heading" size={24} weight="medium" style={styles.title} />}
      <KeyboardScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={[styles.steps, isTablet ? styles.tablet : paddedColumn]}
      >
        {first === 2 && <ChooseTeacherView index={1} />}
        <ListPurchasePackage index={first} onPick={() => void showMethods()} />
        <View onLayout={({ nativeEvent }) => (methodsAt.current = nativeEvent.layout.y)}>
          <PaymentMethodList index={first + 1} />
        </View>
        {selectedPackage && selectedMethod && <CheckoutGlobal plan={selectedPackage} method={selectedMethod} />}
      </KeyboardScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: GAP, paddingTop: GAP },
  page: { flex: 1 },
  steps: { gap: 24, paddingVertical: GAP },
  tablet: { paddingHorizontal: '20%' },
});
