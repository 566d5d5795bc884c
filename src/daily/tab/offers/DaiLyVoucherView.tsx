import { StyleSheet, View } from 'react-native';

import { $router } from '@/shell/router';
import { I18Text, Image, PillButton, ShimmerPlaceholder, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { COLOR, paint } from '@/ui/theme';

import { useDaily } from '../feed';

const { backgroundColor, color } = paint(COLOR.primary[500]);

/** A better price for a learner who has no session left. */
export function DaiLyVoucherView() {
  const { dailyUIBlock, isFetching } = useDaily();
  const voucher = dailyUIBlock.find(({ type }) => type === 'voucher')?.user_voucher_config?.voucher_info;
  if (isFetching) return <ShimmerPlaceholder loading shimmerStyle={[styles.card, styles.onItsWay]} />;

  const redeem = () => $router.push('Payment', { voucher: voucher?.code, selectedPackageId: voucher?.package_id });
  return (
    <Touch role="group" onPress={redeem} style={styles.card}>
      <View style={styles.offer}>
        {isTablet && <I18Text tx="flowvn.oops_nolesson" color={color} />}
        <I18Text tx="daily.voucher_title" role="heading" weight="bold" size={isTablet ? 'lg' : 'sm'} color={color} />
        <PillButton
          tx={isTablet ? 'flowvn.voucherBtn' : 'courses.choose'}
          look="tinted"
          onPress={redeem}
          style={styles.button}
        />
      </View>
      <Image source={voucher?.image} resizeMode="contain" style={styles.picture} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 132,
    marginHorizontal: SPACE.page,
    marginBottom: DAILY_SCREEN_GAP,
    padding: SPACE.card,
    borderRadius: 16,
    backgroundColor,
  },
  onItsWay: { margin: 0, backgroundColor: COLOR.gray[200] },
  offer: { flex: 1, alignItems: 'flex-start', gap: 12 },
  button: { minWidth: 96 },
  picture: { width: 100, height: 100 },
});
