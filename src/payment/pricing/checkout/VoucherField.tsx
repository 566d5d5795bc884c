import { useId } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';

import { I18Text, Input, InputFrame, PillButton } from '@/ui';
import { fieldFrame } from '@/ui/field/fieldFrame';
import { INK } from '@/ui/theme';

import { usePricingContext } from '../PricingProvider';

const LONGEST = 20;

/** Takes a code, and says why it can't be used. */
export function VoucherField() {
  const { coupon, setCoupon, applyCoupon, isChecking, problem } = usePricingContext();
  const problemId = useId();
  const apply = () => {
    Keyboard.dismiss();
    if (coupon && !isChecking) applyCoupon(coupon);
  };
  // Only browsers can tie the two together.
  const invalid = Platform.OS === 'web' && problem && { 'aria-invalid': true, 'aria-describedby': problemId };
  return (
    <View style={styles.field}>
      <InputFrame isWrong={problem !== undefined} style={[fieldFrame, styles.frame]}>
        <Input
          aria-label="Voucher"
          placeholder="Enter"
          value={coupon}
          onChangeText={(text) => setCoupon(text.replace(/\s+/, ''))}
          onSubmitEditing={apply}
          maxLength={LONGEST}
          autoCapitalize="characters"
          autoComplete="off"
          autoCorrect={false}
          {...invalid}
          style={[styles.input, coupon !== '' && styles.capitals]}
        />
        <PillButton tx="global.apply" onPress={apply} isLoading={isChecking} />
      </InputFrame>
      <View aria-live="polite" id={problemId}>
        {problem && <I18Text text={problem} size="xs" color={INK.red} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  frame: { paddingEnd: 7 },
  input: { flex: 1, minWidth: 0, height: '100%' },
  /** It leaves as it was typed. */
  capitals: { textTransform: 'uppercase' },
});
