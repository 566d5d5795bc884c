import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useAllCountries } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, I18Text, Icon, TextField, Touch } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { INK } from '@/ui/theme';

import { plainNumber } from './plainNumber';
import { SelectPhoneCode } from './SelectPhoneCode';

interface PhoneFieldProps {
  value: string;
  onChangeText: (phone: string) => void;
  /** The country's code beside it, as "+84". */
  code: string;
  onPickCode: (code: string) => void;
  onSubmitEditing?: () => void;
  /** "username" where a password manager knows the account. */
  autoComplete?: 'tel' | 'username';
  testID?: string;
  codeTestID?: string;
}

/** A phone number, with the code of its country before it. */
export function PhoneField({
  code,
  onPickCode,
  codeTestID,
  onChangeText,
  autoComplete = 'tel',
  ...field
}: PhoneFieldProps) {
  const { t } = useTranslation();
  const isZoomed = useIsZoomed();
  const countries = useAllCountries();
  const codes = useRef<BottomSheetRef>(null);
  const codeButton = (
    <Touch
      role="button"
      aria-label={`${t('global.enter_country')}: ${code}`}
      testID={codeTestID}
      style={styles.code}
      onPress={() => codes.current?.present()}
    >
      {!isZoomed && <Icon icon="gtPhone" size={20} color={INK.gray} />}
      <I18Text text={code} />
      <Icon icon="caretDown" size={14} color={INK.gray} />
    </Touch>
  );
  const change = (text: string, now: { code: string; phone: string }) => {
    const next = plainNumber(
      text,
      now,
      countries.map(({ phone }) => phone),
    );
    // Also the one that is there already: it may only be a guess until the countries have come.
    if (next.code) onPickCode(next.code);
    onChangeText(next.phone);
  };
  const pickCode = (picked: string) => {
    onPickCode(picked);
    change(field.value, { code: picked, phone: '' });
  };
  return (
    <>
      <TextField
        {...field}
        placeholderTx="auth.enterPhone"
        inputMode="tel"
        autoComplete={autoComplete}
        onChangeText={(text) => change(text, { code, phone: field.value })}
        left={codeButton}
      />
      <SelectPhoneCode ref={codes} onSelected={pickCode} />
    </>
  );
}

const styles = StyleSheet.create({
  code: { flexDirection: 'row', alignItems: 'center', gap: 6, height: '100%' },
});
