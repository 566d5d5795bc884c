import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/model/Id';
import { useStateOf } from '@/core/State';
import { MQTTTopic, useMQTT } from '@/realtime';
import { $router } from '@/shell/router';
import { I18Text, Icon, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { CountDownGlobal } from './CountDownGlobal';
import { PaymentTime } from './PaymentTime';
import { startingBlocks } from './startingBlocks';

/** A trial lesson that waits to be paid for, and the time that is left. */
export function PendingPurchaseView({ purchaseId }: { purchaseId?: Id }) {
  const events = useMQTT();
  const time = useMemo(() => {
    const id = purchaseId ?? 0;
    return new PaymentTime(id, () => startingBlocks.setUpAgain(id));
  }, [purchaseId]);
  const expiredAt = useStateOf(time.expiredAt);
  useEffect(() => {
    if (!purchaseId) return;
    void time.askAgain();
    const stop = events.on(MQTTTopic.uiBlockChanged, time.ask);
    return () => {
      stop();
      time.withdraw();
    };
  }, [purchaseId, time, events]);
  return (
    <View style={styles.card}>
      <View style={styles.disc}>
        <Icon icon="payment" size={44} />
      </View>
      <I18Text tx="global.finishPaymentNote" />
      <CountDownGlobal expiredAt={expiredAt} handleExpired={purchaseId ? time.askAgain : undefined} />
      <MainButton
        tx="global.pay_your_trial_lesson"
        disabled={!purchaseId}
        onPress={() => purchaseId && $router.navigate('PricingResult', { id: purchaseId, event: false })}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACE.blocks, padding: SPACE.card },
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: COLOR.gray[200],
  },
  button: { alignSelf: 'center' },
});
