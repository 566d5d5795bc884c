import { useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';

import { READ_FROM_LEFT } from '../layout/reading';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';

interface CodeFieldProps {
  value: string;
  onChangeText: (code: string) => void;
  onSubmitEditing?: () => void;
  accessibilityLabel: string;
  length?: number;
  autoFocus?: boolean;
}

/** A one-time code, a digit a box. One field lies over all boxes, so that a code can be pasted or filled in whole. */
export function CodeField({
  value,
  onChangeText,
  onSubmitEditing,
  accessibilityLabel,
  length = 6,
  autoFocus,
}: CodeFieldProps) {
  const [isFocused, setFocused] = useState(false);
  const current = Math.min(value.length, length - 1);
  const end = { start: value.length, end: value.length };
  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    // A whole code, pasted or filled in by the device, takes the place of the one that stands there.
    const isWhole = digits.length >= value.length + length;
    onChangeText(isWhole ? digits.slice(-length) : digits.slice(0, length));
  };
  return (
    <View style={[READ_FROM_LEFT, styles.row]}>
      {Array.from({ length }, (_, place) => (
        <View key={place} aria-hidden style={[styles.box, isFocused && place === current && styles.focused]}>
          <I18Text text={value[place] ?? ''} size="lg" weight="medium" />
        </View>
      ))}
      <TextInput
        aria-label={accessibilityLabel}
        value={value}
        // The caret is not to be seen: it stays where the next digit goes.
        selection={end}
        onChangeText={change}
        onSubmitEditing={onSubmitEditing}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        inputMode="numeric"
        autoComplete={Platform.OS === 'android' ? 'sms-otp' : 'one-time-code'}
        autoFocus={autoFocus}
        allowFontScaling={false}
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Codes run from left to right in every language.
  row: { flexDirection: 'row', alignSelf: 'center', maxWidth: '100%', gap: 8 },
  box: {
    flexShrink: 1,
    width: 46,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: COLOR.gray[200],
    borderRadius: 12,
    backgroundColor: COLOR.white,
    boxShadow: '0 2px 6px rgba(17, 24, 39, 0.08)',
  },
  focused: { borderColor: COLOR.blue },
  input: {
    ...StyleSheet.absoluteFill,
    // Large enough for browsers not to zoom in.
    fontSize: 16,
    color: COLOR.transparent,
    caretColor: COLOR.transparent,
    // The boxes show the focus.
    outlineStyle: 'none',
  } as object,
});
