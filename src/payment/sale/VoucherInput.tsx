import { Platform, StyleSheet } from 'react-native';

import { useStateOf } from '@/core/State';
import { hasOwnKeys, Input } from '@/ui';
import type { InputProps } from '@/ui/field/Input';

import type { Voucher } from './Voucher';

interface VoucherInputProps<Found> extends Pick<InputProps, 'aria-label' | 'placeholder' | 'style'> {
  voucher: Voucher<Found>;
  /** The element that says why the code doesn't hold. */
  problemId: string;
}

const LONGEST = 20;

/** Takes a voucher's code, which shows in capitals and leaves as it was typed. */
export function VoucherInput<Found>({ voucher, problemId, style, ...input }: VoucherInputProps<Found>) {
  const { code, problem } = useStateOf(voucher.state);
  // Only browsers can tie the two together.
  const isTied = Platform.OS === 'web' && problem !== undefined;
  return (
    <Input
      {...input}
      {...(isTied && { 'aria-invalid': true, 'aria-describedby': problemId })}
      value={code}
      onChangeText={(text) => voucher.type(text)}
      onSubmitEditing={voucher.apply}
      // A refused code is mended at once.
      blurOnSubmit={!hasOwnKeys()}
      maxLength={LONGEST}
      autoCapitalize="characters"
      autoComplete="off"
      autoCorrect={false}
      returnKeyType="done"
      style={[styles.input, style, code !== '' && styles.capitals]}
    />
  );
}

const styles = StyleSheet.create({
  /** At 200 % zoom the button stands below the code. */
  input: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  capitals: { textTransform: 'uppercase' },
});
