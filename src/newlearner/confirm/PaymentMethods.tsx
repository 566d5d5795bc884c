import { StyleSheet, View } from 'react-native';

import { messageOf } from '@/core/http';
import type { PaymentMethodInfo } from '@/core/model/paymentRecords';
import { usePaymentMethods } from '@/core/queries/saleQueries';
import { I18Text, Icon, Image, PillButton, ShimmerPlaceholder, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

const OFFERED = 2;

/** The ways to pay, side by side where their names have room for that. */
export function PaymentMethods({ onPick }: { onPick: (method: PaymentMethodInfo) => void }) {
  const { data, error, isFetching, refetch } = usePaymentMethods();
  if (data) {
    return (
      <View style={styles.row}>
        {data.data.slice(0, OFFERED).map((method, place) => (
          <MethodButton key={place} method={method} onPress={() => onPick(method)} />
        ))}
      </View>
    );
  }
  if (isFetching) {
    return (
      <View style={styles.row}>
        <ShimmerPlaceholder loading style={styles.share} shimmerStyle={styles.coming} />
        <ShimmerPlaceholder loading style={styles.share} shimmerStyle={styles.coming} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <I18Text text={messageOf(error)} style={styles.share} />
      <PillButton tx="vocabulary.action_retry" onPress={() => void refetch()} />
    </View>
  );
}

function MethodButton({ method: { name, icon }, onPress }: { method: PaymentMethodInfo; onPress: () => void }) {
  const isPaypal = name === 'Paypal';
  return (
    <Touch
      role="button"
      aria-label={name}
      onPress={onPress}
      style={[styles.share, styles.button, isPaypal && styles.paypal]}
    >
      {isPaypal ? (
        <Icon icon="paypal" size={28} />
      ) : (
        <>
          <Image source={icon} resizeMode="contain" style={styles.icon} />
          <I18Text text={name} weight="medium" color={COLOR.white} numberOfLines={1} style={styles.name} />
        </>
      )}
    </Touch>
  );
}

const HEIGHT = 50;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, minHeight: HEIGHT },
  share: { flexGrow: 1, flexShrink: 1, flexBasis: 165 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: HEIGHT,
    paddingHorizontal: 12,
    borderRadius: HEIGHT / 2,
    backgroundColor: COLOR.gray[900],
  },
  paypal: { backgroundColor: COLOR.yellow },
  icon: { width: 24, height: 24 },
  name: { flexShrink: 1 },
  coming: { height: HEIGHT, margin: 0, borderRadius: HEIGHT / 2 },
});
