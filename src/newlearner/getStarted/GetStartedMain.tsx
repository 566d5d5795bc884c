import { StyleSheet, View } from 'react-native';

import { SPACE } from '@/ui/layout/space';

import { BlockBookedView } from '../booked/BlockBookedView';
import SetUpTrialLessonGetStarted from '../trial/SetUpTrialLessonGetStarted';
import { type CardProps, GetStartedScreen } from './GetStartedScreen';
import { PendingPurchaseView } from './PendingPurchaseView';
import { PurchasedView } from './PurchasedView';
import { VoucherView } from './VoucherView';

/** The payment, and the lesson that it is for. */
function PendingCard({ block: { pending_purchase_config: pending } }: CardProps) {
  const lesson = pending?.user_plan?.topic_registration_info;
  return (
    <>
      <PendingPurchaseView purchaseId={pending?.purchase_id} />
      {lesson && (
        <View style={styles.lesson}>
          <BlockBookedView schedule={lesson} />
        </View>
      )}
    </>
  );
}

const CARDS = { voucher: VoucherView, pending_purchase: PendingCard, registered_topics: PurchasedView };

/**
 * "Get started" for learners from abroad. Who has nothing to do here sets up a first lesson. The root around the tabs
 * asks for the blocks.
 */
const GetStartedMain = () => (
  <GetStartedScreen cards={CARDS}>
    <SetUpTrialLessonGetStarted />
  </GetStartedScreen>
);

export default GetStartedMain;

const styles = StyleSheet.create({
  lesson: { padding: SPACE.page },
});
