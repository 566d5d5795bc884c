import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';

import { COLOR, weightStyle } from '../theme';

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  /** Names the field for the eye and for a screen reader. */
  placeholderTx: TranslationKey;
  /** Stands before the text. */
  left?: ReactNode;
  /** Stands behind the text. */
  right?: ReactNode;
}

/** One line of typed text in a rounded frame that shows the focus. */
export function TextField({ placeholderTx, left, right, onFocus, onBlur, ...input }: TextFieldProps) {
  const { t } = useTranslation();
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.frame, isFocused && styles.focused]}>
      {left}
      <TextInput
        {...input}
        aria-label={t(placeholderTx)}
        placeholder={t(placeholderTx)}
        placeholderTextColor={COLOR.gray[400]}
        allowFontScaling={false}
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={styles.input}
      />
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 52,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 14,
    backgroundColor: COLOR.white,
  },
  focused: { borderColor: COLOR.primary[500] },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    ...weightStyle('normal'),
    fontSize: 16,
    color: COLOR.gray[900],
    // The frame shows the focus.
    outlineStyle: 'none',
  } as object,
});
