import { useId } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';

import { hasOwnKeys, I18Text, InputFrame, PillButton } from '@/ui';
import { fieldFrame } from '@/ui/field/fieldFrame';
import { INK } from '@/ui/theme';

import { VoucherInput } from '../../../sale/VoucherInput';
import { usePricingContext } from '../usePricingContext';
import { LABEL_WIDTH, SummaryRow } from './SummaryRow';

/** Beside its label and the button the field has room for a code. */
const WIDE = 360;

/** Takes a code, and says why it can't be used. */
export function VoucherField() {
  const { coupon, setCoupon, onCheckCoupon, isChecking, problem } = usePricingContext();
  const problemId = useId();
  const isStacked = useWindowDimensions().width < WIDE;
  const apply = () => {
    if (!hasOwnKeys()) Keyboard.dismiss();
    // A refusal stands below the field.
    void onCheckCoupon(coupon).catch(() => undefined);
  };
  return (
    <View>
      <SummaryRow label="Voucher" isStacked={isStacked}>
        <InputFrame isWrong={problem !== undefined} style={[fieldFrame, styles.frame]}>
          <VoucherInput
            code={coupon}
            problemId={problem && problemId}
            onType={setCoupon}
            onApply={apply}
            aria-label="Voucher"
            placeholder="Enter"
            style={styles.input}
          />
          <PillButton tx="global.apply" onPress={apply} isLoading={isChecking} style={styles.apply} />
        </InputFrame>
      </SummaryRow>
      <View aria-live="polite" id={problemId} style={[styles.problem, !isStacked && styles.indented]}>
        {problem && <I18Text text={problem} size="xs" color={INK.red} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexWrap: 'wrap', justifyContent: 'flex-end', height: 'auto', rowGap: 0, paddingEnd: 7, paddingVertical: 3 },
  input: { flexBasis: 80, height: 44 },
  apply: { marginVertical: 4 },
  problem: { paddingTop: 6 },
  indented: { paddingStart: LABEL_WIDTH },
});
