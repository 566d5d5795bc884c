/*
 * Shows a promotion's amount, in the promotion's own currency, with its code below. The divider
 * belongs to it, so a list without a voucher has no stray line.
 */
import { StyleSheet, View } from 'react-native';

import type { Promotion } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import { Divider, I18Text } from '@/ui';
import { INK } from '@/ui/theme';

/** What a voucher takes off the price. */
export const VoucherItemView = ({ promote: { code, amount, currency } }: { promote: Promotion }) => (
  <>
    <View>
      <View style={styles.line}>
        <I18Text tx="payment.voucher" style={styles.name} />
        <I18Text text={moneyText(amount, currency)} weight="medium" color={INK.green} />
      </View>
      <I18Text text={code} size="xs" color={INK.gray} />
    </View>
    <Divider />
  </>
);

/**
 * The label takes the room that is left, which pushes the amount to the end.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
