import { StyleSheet, View } from 'react-native';

import type { PreviewPurchased } from '@/core/model/paymentRecords';
import { I18Text, Icon, useFocusKept } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { usePricingContext } from '../usePricingContext';
import { reductionOf } from './summaryOf';
import { SummaryRow } from './SummaryRow';
import { VoucherField } from './VoucherField';

/** A voucher that holds, with what it takes off, or the field for one. */
export function VoucherRow() {
  useFocusKept();
  const { preview } = usePricingContext();
  return (
    <View role="group" aria-label="Voucher" style={styles.place}>
      {preview ? <AppliedVoucher preview={preview} /> : <VoucherField />}
    </View>
  );
}

function AppliedVoucher({ preview }: { preview: PreviewPurchased }) {
  const { coupon, clearCoupon } = usePricingContext();
  const code = (
    <View style={styles.code}>
      <I18Text text={coupon?.toUpperCase()} size="xs" weight="medium" style={styles.text} />
      <Icon
        icon="close"
        size={12}
        color={COLOR.white}
        accessibilityLabel="Remove voucher"
        onPress={clearCoupon}
        containerStyle={styles.remove}
      />
    </View>
  );
  return (
    <SummaryRow label="Voucher" under={code}>
      <I18Text text={reductionOf(preview)} size="md" weight="medium" color={INK.green} />
    </SummaryRow>
  );
}

const styles = StyleSheet.create({
  /** As high as the field: the total stays where it is when a code holds. */
  place: { minHeight: 58, justifyContent: 'center' },
  code: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1, minWidth: 0 },
  remove: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLOR.gray[500],
  },
});
