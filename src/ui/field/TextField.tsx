import { type ReactNode, type Ref, useId, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';

import { Motion, useLast } from '../motion';
import { I18Text } from '../text/I18Text';
import { COLOR, INK, weightStyle } from '../theme';
import { fieldFrame } from './fieldFrame';

export interface TextFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInputInstance>;
  /** Stands in the empty field; without a label it names the field for a screen reader, too. */
  placeholderTx?: TranslationKey;
  /** Stands above the field. */
  labelTx?: TranslationKey;
  /** What is wrong with the text: stands below the field, in red. */
  error?: string;
  /** Lines kept free for it: an error that comes while somebody types then moves no button. */
  errorLines?: number;
  /** Stands before the text. */
  left?: ReactNode;
  /** Stands behind the text. */
  right?: ReactNode;
}

/** Typed text in a rounded frame that shows the focus; `multiline` gives it several lines. */
export function TextField({
  placeholderTx,
  placeholder: text = '',
  labelTx,
  error,
  errorLines = 0,
  left,
  right,
  multiline = false,
  onFocus,
  onBlur,
  ...input
}: TextFieldProps) {
  const { t } = useTranslation();
  const placeholder = placeholderTx ? t(placeholderTx) : text;
  const [isFocused, setFocused] = useState(false);
  const errorId = useId();
  const shownError = useLast(error);
  // Only browsers can tie the two together.
  const invalid = Platform.OS === 'web' && error && { 'aria-invalid': true, 'aria-describedby': errorId };
  return (
    <View style={styles.field}>
      {labelTx && <I18Text tx={labelTx} preset="formLabel" />}
      <View
        style={[
          styles.frame,
          multiline && styles.tall,
          input.editable === false && styles.locked,
          isFocused && styles.focused,
          error !== undefined && styles.wrong,
        ]}
      >
        {left}
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          {...input}
          {...invalid}
          multiline={multiline}
          aria-label={labelTx ? t(labelTx) : placeholder}
          placeholder={placeholder}
          placeholderTextColor={INK.gray}
          allowFontScaling={false}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, weightStyle('normal', input.value || placeholder), multiline && styles.lines]}
        />
        {right}
      </View>
      <View style={{ minHeight: errorLines * LINE }} aria-live="polite" id={errorId}>
        <Motion isShown={error !== undefined}>
          <I18Text text={shownError} size={13} color={INK.red} style={styles.error} />
        </Motion>
      </View>
    </View>
  );
}

const LINE = 18;

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', gap: 6 },
  frame: fieldFrame,
  tall: { height: 120, alignItems: 'flex-start' },
  /** Only to read. */
  locked: { backgroundColor: COLOR.gray[100] },
  focused: { borderColor: COLOR.primary[500] },
  wrong: { borderColor: COLOR.red[600] },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontSize: 16,
    color: COLOR.gray[900],
    // The frame shows the focus.
    outlineStyle: 'none',
  } as object,
  lines: { paddingVertical: 14, textAlignVertical: 'top' },
  error: { lineHeight: LINE },
});
