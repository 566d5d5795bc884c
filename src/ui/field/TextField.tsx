import { type ReactNode, useId } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';

import { Motion, useLast } from '../motion';
import { I18Text } from '../text/I18Text';
import { COLOR, INK } from '../theme';
import { fieldFrame } from './fieldFrame';
import { Input, type InputProps } from './Input';
import { InputFrame } from './InputFrame';

export interface TextFieldProps extends Omit<InputProps, 'style' | 'weight'> {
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
  ...input
}: TextFieldProps) {
  const { t } = useTranslation();
  const placeholder = placeholderTx ? t(placeholderTx) : text;
  const errorId = useId();
  const shownError = useLast(error);
  // Only browsers can tie the two together.
  const invalid = Platform.OS === 'web' && error && { 'aria-invalid': true, 'aria-describedby': errorId };
  return (
    <View style={styles.field}>
      {labelTx && <I18Text tx={labelTx} preset="formLabel" />}
      <InputFrame
        isWrong={error !== undefined}
        style={[fieldFrame, multiline && styles.tall, input.editable === false && styles.locked]}
      >
        {left}
        <Input
          autoCapitalize="none"
          autoCorrect={false}
          {...input}
          {...invalid}
          multiline={multiline}
          aria-label={labelTx ? t(labelTx) : placeholder}
          placeholder={placeholder}
          style={[styles.input, multiline && styles.lines]}
        />
        {right}
      </InputFrame>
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
  tall: { height: 120, alignItems: 'flex-start' },
  /** Only to read. */
  locked: { backgroundColor: COLOR.gray[100] },
  input: { flex: 1, minWidth: 0, height: '100%' },
  lines: { paddingVertical: 14 },
  error: { lineHeight: LINE },
});
