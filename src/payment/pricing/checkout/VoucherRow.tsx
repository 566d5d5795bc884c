/*
 * Switches between two views of the voucher, depending on whether the shared voucher state has a
 * `found` result. That state comes from the pricing context, where the total reads it too, so both
 * rows change together. Neither view reports back to this row: they act on the context, and the
 * subscription here brings the change in.
 */
import { StyleSheet, View } from 'react-native';

import type { PreviewPurchased } from '@/core/model/paymentRecords';
import { useStateOf } from '@/core/State';
import { I18Text, Icon, useFocusKept } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { usePricingContext } from '../PricingProvider';
import { reductionOf } from './summaryOf';
import { SummaryRow } from './SummaryRow';
import { VoucherField } from './VoucherField';

/** A voucher that holds, with what it takes off, or the field for one. */
export function VoucherRow() {
  useFocusKept();
  const { found } = useStateOf(usePricingContext().voucher.state);
  return (
    <View role="group" aria-label="Voucher" style={styles.place}>
      {found ? <AppliedVoucher preview={found.preview} /> : <VoucherField />}
    </View>
  );
}

/**
 * Mounted only while a preview exists, so it needs no case for a missing one. Its cross removes
 * the voucher by typing an empty code.
 */
function AppliedVoucher({ preview }: { preview: PreviewPurchased }) {
  const { voucher } = usePricingContext();
  // The code is read without a subscription: the row above subscribes to the same state and draws
  // this again when it changes.
  const code = (
    <View style={styles.code}>
      <I18Text text={voucher.state.get().code.toUpperCase()} size="xs" weight="medium" style={styles.text} />
      <Icon
        icon="close"
        size={12}
        color={COLOR.white}
        accessibilityLabel="Remove voucher"
        onPress={() => voucher.type('')}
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
