/*
 * Shows the status of a purchase as a coloured disc with an icon above a heading, both chosen by
 * `statusLook`. The outer block is drawn even without a look, so that the live region already
 * exists when the words arrive and can be announced.
 */
import { StyleSheet, View } from 'react-native';

import { PaymentStatus } from '@/core/model/enums';
import { useIsGlobalUser } from '@/core/store/segments';
import { I18Text, Icon } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { Renewed } from '@/ui/motion/Renewed';
import { COLOR } from '@/ui/theme';

import { statusLook } from './statusLook';

/**
 * LoadingPurchase draws its placeholder disc at 64 as well: change both, or the page shifts when
 * the answer comes.
 */
const SIZE = 64;

/** What has become of a purchase, at the head of its page. Announced when it changes. */
export function DetailStatusPaymentCard({ status }: { status?: PaymentStatus }) {
  const isGlobal = useIsGlobalUser();
  // Undefined leaves the block empty. A look without a `fill` colours the disc with its `color`
  // instead.
  const look = statusLook(status);
  return (
    <View aria-live="polite" style={styles.block}>
      {look && (
        <>
          <Renewed value={status} style={[styles.disc, { backgroundColor: look.fill ?? look.color }]}>
            <Icon
              icon={look.icon}
              color={status === PaymentStatus.WAITING_FULFILLMENT ? COLOR.white : undefined}
              size={32}
            />
          </Renewed>
          <I18Text
            tx={isGlobal && status === PaymentStatus.SUCCESS ? 'global.payment_purchase_success' : look.title}
            role="heading"
            size="md"
            weight="bold"
            align="center"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: SPACE.blocks },
  disc: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', borderRadius: SIZE / 2 },
});
