import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';

import { COLOR, INK, type TextWeight, weightStyle } from '../theme';
import { hasOwnKeys } from './hasOwnKeys';

export interface InputProps extends TextInputProps {
  ref?: Ref<TextInputInstance>;
  weight?: TextWeight;
}

/** What somebody types in. Its placeholder names it for a screen reader, unless there is a label. */
export const Input = ({ weight = 'normal', style, ...input }: InputProps) => (
  <TextInput
    aria-label={input.placeholder}
    placeholderTextColor={INK.gray}
    allowFontScaling={false}
    // Enter puts a screen's own keyboard away. With a computer's, the focus would be lost.
    blurOnSubmit={input.multiline ? undefined : !hasOwnKeys()}
    {...input}
    style={[
      styles.input,
      weightStyle(weight, input.value || input.placeholder),
      input.multiline && styles.lines,
      style,
    ]}
  />
);

const styles = StyleSheet.create({
  input: {
    // With smaller letters iPhones would zoom in.
    fontSize: 16,
    color: COLOR.gray[900],
    // The frame shows the focus.
    outlineStyle: 'none',
  } as object,
  lines: { textAlignVertical: 'top' },
});
