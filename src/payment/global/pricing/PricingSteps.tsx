/*
 * Puts the steps of the purchase below each other in one scrolling page. The pricing context says
 * which views there may be, `stepsFor` picks those for the plans at hand, and a table turns each
 * into its component. Until the steps are known a skeleton stands in their place. Choosing a plan
 * scrolls on to the payment methods, by way of refs to the page, the column and that step.
 */
import { useScrollToTop } from '@react-navigation/native';
import { Fragment, type ReactNode, useRef } from 'react';
import { type HostInstance, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { wait } from '@/core/wait';
import { KeyboardScrollView } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { prefersStillness } from '@/ui/motion/prefersStillness';

import { CheckoutGlobal } from './checkout/CheckoutGlobal';
import { ChooseTeacherView } from './ChooseTeacherView';
import { ChooseTimeView } from './ChooseTimeView';
import { RenderViewPricing } from './enums';
import { ListPurchasePackage } from './ListPurchasePackage';
import { PaymentMethodList } from './PaymentMethodList';
import { stepsFor } from './plans';
import { PricingPageSkeleton } from './PricingPageSkeleton';
import { useAreStepsKnown } from './useAreStepsKnown';
import { usePricingContext } from './usePricingContext';

/** Long enough to see what was pressed. */
const SEEN_AFTER_MS = 200;

/** Beside another app a tablet has no more room than a phone. */
const NARROW = 600;

/** From the teachers to the payment, below each other. */
export function PricingSteps() {
  const { allPackages, renderViews, selectedPackage: plan, selectedMethod: method } = usePricingContext();
  const areStepsKnown = useAreStepsKnown();
  // A width of exactly 600 still counts as narrow. With margins of 20% on both sides, a window of
  // 1000 leaves 600 for the steps.
  const hasMargins = useScreenSize().width > NARROW && isTablet;
  const page = useRef<ScrollViewInstance>(null);
  useScrollToTop(page);
  // `measureLayout` needs a view that contains the measured one, and this column holds all the
  // steps.
  const column = useRef<HostInstance>(null);
  const methods = useRef<HostInstance>(null);
  // The refs are read only after the wait. If the page has gone by then they are null and nothing
  // happens.
  const showMethods = async () => {
    await wait(SEEN_AFTER_MS);
    // `y` counts from the top of the column, which begins 16 below the top of the content. A step
    // at 900 therefore comes to rest 16 below the upper edge.
    const scroll = (_x: number, y: number) => page.current?.scrollTo({ y, animated: !prefersStillness() });
    if (column.current) methods.current?.measureLayout(column.current, scroll);
  };

  // Functions, so that only the steps in use are built. `Record` makes the compiler ask for an
  // entry for each view. The number passed in is the place in the result of `stepsFor` plus 1, so
  // the count has no gaps.
  const steps: Record<RenderViewPricing, (index: number) => ReactNode> = {
    [RenderViewPricing.TIME]: (index) => <ChooseTimeView index={index} />,
    [RenderViewPricing.TEACHER]: (index) => <ChooseTeacherView index={index} />,
    [RenderViewPricing.PLAN]: (index) => <ListPurchasePackage index={index} onScrollToPaymentMethod={showMethods} />,
    [RenderViewPricing.PAYMENT_METHOD]: (index) => <PaymentMethodList index={index} ref={methods} />,
    // Stays empty until both a plan and a method are chosen, and takes no number.
    [RenderViewPricing.CHECKOUT]: () => plan && method && <CheckoutGlobal plan={plan} method={method} />,
  };
  return (
    <KeyboardScrollView
      ref={page}
      style={styles.page}
      contentContainerStyle={[styles.content, hasMargins ? styles.margins : paddedColumn]}
    >
      <View ref={column} style={styles.steps}>
        {areStepsKnown ? (
          stepsFor(allPackages, renderViews).map((view, place) => (
            <Fragment key={view}>{steps[view](place + 1)}</Fragment>
          ))
        ) : (
          <PricingPageSkeleton />
        )}
      </View>
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: 16 },
  steps: { gap: 24 },
  margins: { paddingHorizontal: '20%' },
});
