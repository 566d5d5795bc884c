import { useId } from 'react';
import { Keyboard, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { hasOwnKeys, I18Text, Input, InputFrame, PillButton } from '@/ui';
import { fieldFrame } from '@/ui/field/fieldFrame';
import { INK } from '@/ui/theme';

import { usePricingContext } from '../PricingProvider';
import { LABEL_WIDTH, SummaryRow } from './SummaryRow';

const LONGEST = 20;
/** Beside its label and the button the field has room for a code. */
const WIDE = 360;

/** Takes a code, and says why it can't be used. */
export function VoucherField() {
  const { coupon, setCoupon, onCheckCoupon, isChecking, problem } = usePricingContext();
  const problemId = useId();
  const isStacked = useWindowDimensions().width < WIDE;
  const apply = () => {
    // Otherwise the focus stays: a refused code is mended at once.
    if (!hasOwnKeys()) Keyboard.dismiss();
    if (coupon && !isChecking) void onCheckCoupon(coupon);
  };
  // Only browsers can tie the two together.
  const invalid = Platform.OS === 'web' && problem && { 'aria-invalid': true, 'aria-describedby': problemId };
  return (
    <View>
      <SummaryRow label="Voucher" isStacked={isStacked}>
        <InputFrame isWrong={problem !== undefined} style={[fieldFrame, styles.frame]}>
          <Input
            aria-label="Voucher"
            placeholder="Enter"
            value={coupon}
            onChangeText={(text) => setCoupon(text.replace(/\s+/, ''))}
            onSubmitEditing={apply}
            blurOnSubmit={!hasOwnKeys()}
            maxLength={LONGEST}
            autoCapitalize="characters"
            autoComplete="off"
            autoCorrect={false}
            {...invalid}
            style={[styles.input, coupon !== '' && styles.capitals]}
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
  /** At 200 % zoom the button stands below the code. */
  input: { flexGrow: 1, flexShrink: 1, flexBasis: 80, minWidth: 0, height: 44 },
  apply: { marginVertical: 4 },
  /** It leaves as it was typed. */
  capitals: { textTransform: 'uppercase' },
  problem: { paddingTop: 6 },
  indented: { paddingStart: LABEL_WIDTH },
});
