import { StyleSheet, View } from 'react-native';

import { dollarText } from '@/core/text';
import { $router } from '@/shell/router';
import { I18Text, Icon, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, paint } from '@/ui/theme';

import type { CardProps } from './GetStartedScreen';

const { backgroundColor, color } = paint(COLOR.primary[500], COLOR.white);

/** No lesson is left, but there is something off the next course. */
export function VoucherView({ block: { user_voucher_config: voucher } }: CardProps) {
  if (!voucher) return null;
  const { voucher_code: coupon, voucher_value } = voucher;
  const value = dollarText(voucher_value);
  return (
    <View style={styles.panel}>
      <I18Text tx="global.voucherNote" color={color} align="center" />
      <I18Text tx="global.voucherTitle" role="heading" size="xl" weight="bold" color={color} align="center" />
      {value && (
        <View style={styles.voucher}>
          <Icon icon="globalVoucher" style={styles.picture} />
          <I18Text text={value} size={48} weight="bold" align="center" style={styles.value} />
        </View>
      )}
      <MainButton
        tx="global.voucherBtn"
        look="white"
        onPress={() => $router.navigate('Tabbar', { screen: 'Pricing', params: { coupon } })}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.blocks,
    padding: 36,
    backgroundColor,
  },
  voucher: { width: '100%', maxWidth: 351 },
  picture: { width: '100%', height: 'auto', aspectRatio: 351 / 296 },
  /** The empty paper on the picture's right. */
  value: { position: 'absolute', top: '38%', left: '40%', width: '56%' },
  button: { alignSelf: 'center' },
});
