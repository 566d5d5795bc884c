import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { MQTTTopic, useMQTT } from '@/realtime';

import { BlockBookedView } from '../booked/BlockBookedView';
import SetUpTrialLessonGetStarted from '../trial/SetUpTrialLessonGetStarted';
import { type CardProps, GetStartedScreen } from './GetStartedScreen';
import { PendingPurchaseView } from './PendingPurchaseView';
import { PurchasedView } from './PurchasedView';
import { startingBlocks } from './startingBlocks';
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

/** The first connection brings no news, but there may have been none before. */
const catchUp = () => {
  if (!startingBlocks.state.get().blocks) void startingBlocks.refresh();
};

/** "Get started" for learners from abroad. Who has nothing to do here sets up a first lesson. */
export default function GetStartedMain() {
  const events = useMQTT();
  useEffect(() => {
    void startingBlocks.refresh();
    const stops = [
      events.on(MQTTTopic.uiBlockChanged, startingBlocks.refresh),
      events.on(MQTTTopic.connected, catchUp),
    ];
    return () => {
      stops.forEach((stop) => stop());
      startingBlocks.forget();
    };
  }, [events]);
  return (
    <GetStartedScreen cards={CARDS}>
      <SetUpTrialLessonGetStarted />
    </GetStartedScreen>
  );
}

const styles = StyleSheet.create({
  lesson: { padding: 16 },
});
