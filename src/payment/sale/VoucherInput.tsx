import { Platform, StyleSheet } from 'react-native';

import { Input } from '@/ui';
import type { InputProps } from '@/ui/field/Input';

interface VoucherInputProps extends Pick<InputProps, 'aria-label' | 'placeholder' | 'style'> {
  code?: string;
  /** The element that says why the code doesn't hold, if so. */
  problemId?: string;
  onType: (text: string) => void;
  onApply: () => void;
}

const LONGEST = 20;

/** Takes a voucher's code, which shows in capitals and leaves as it was typed. */
export function VoucherInput({ code = '', problemId, onType, onApply, style, ...input }: VoucherInputProps) {
  // Only browsers can tie the two together.
  const isTied = Platform.OS === 'web' && problemId !== undefined;
  return (
    <Input
      {...input}
      {...(isTied && { 'aria-invalid': true, 'aria-describedby': problemId })}
      value={code}
      onChangeText={onType}
      onSubmitEditing={onApply}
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
