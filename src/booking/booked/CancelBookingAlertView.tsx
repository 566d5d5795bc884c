import { StyleSheet, View } from 'react-native';

import type { RegisteredTopic } from '@/core/model/topicRecords';
import { useTask } from '@/core/useTask';
import { I18Text, MainButton, ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, paint } from '@/ui/theme';

import { cancelBooking } from './cancelBooking';
import { refundDeadline } from './lessonRules';
import { useOnceGone } from './useOnceGone';
import { useRefund } from './useRefund';

const TAG = paint(COLOR.red[100]);

/** What has to be known of a booked lesson to cancel it. */
export type Cancellable = Pick<RegisteredTopic, 'schedule_id' | 'start_at' | 'title'>;

interface CancelBookingAlertViewProps {
  topic: Cancellable;
  /** Closes the sheet around it. */
  onPressDismiss: () => void;
}

/** What cancelling a booked lesson costs, and the last question before it. */
export function CancelBookingAlertView({ topic, onPressDismiss }: CancelBookingAlertViewProps) {
  const { isBusy, run } = useTask(async () => {
    await cancelBooking(topic.schedule_id);
    onPressDismiss();
  });
  useOnceGone(topic.schedule_id, onPressDismiss);
  return (
    <View style={styles.content}>
      <View style={styles.cost}>
        <Cost start_at={topic.start_at} />
      </View>
      <View style={styles.buttons}>
        <MainButton tx="common.skip" look="quiet" onPress={onPressDismiss} style={styles.button} />
        <MainButton
          tx="scheduleMod.cancel"
          look="blue"
          isLoading={isBusy}
          onPress={() => void run()}
          style={styles.button}
        />
      </View>
    </View>
  );
}

function Cost({ start_at }: Pick<Cancellable, 'start_at'>) {
  const refund = useRefund();
  if (refund === undefined) {
    return (
      <>
        <ShimmerPlaceholder loading shimmerStyle={styles.loadingTag} />
        <ShimmerPlaceholder loading shimmerStyle={styles.loadingText} />
      </>
    );
  }
  const time = refundDeadline(start_at);
  // The rule itself holds in any case, and says it all when the lesson is too near.
  if (!refund || (refund.should_refund && !time)) {
    return <I18Text tx="notification.topic_registered_confirm_notice" align="center" style={styles.text} />;
  }
  const { count, should_refund } = refund;
  return (
    <>
      <View style={styles.tag}>
        <I18Text
          tx={count > 1 ? 'notification.cancel_sessions' : 'notification.cancel_session'}
          txOptions={{ num: count }}
          size="xs"
          weight="medium"
          align="center"
          color={TAG.color}
        />
      </View>
      <I18Text
        tx={should_refund ? 'notification.cancel_schedule_topic_subtitle' : 'notification.warning_session'}
        txOptions={{ time }}
        align="center"
        style={styles.text}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: SPACE.dialog, paddingTop: 8 },
  /** As high as the longest answer, so that the buttons stay where they are. */
  cost: { alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 88 },
  tag: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 16, backgroundColor: TAG.backgroundColor },
  text: { lineHeight: 22 },
  loadingTag: { width: 220, height: 30, margin: 0 },
  loadingText: { width: 280, height: 44, margin: 0, borderRadius: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flex: 1, minWidth: 110, minHeight: 52, borderRadius: 26 },
});
