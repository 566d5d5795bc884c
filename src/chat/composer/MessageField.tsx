import { useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputKeyPressEvent, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { COLOR, INK, weightStyle } from '@/ui/theme';

import { isSendKey } from './isSendKey';

interface MessageFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
}

const LONGEST = 1000;

/** On a screen's own keyboard Enter is the only way to a new line. */
const hasOwnKeys = (): boolean => globalThis.matchMedia?.('(pointer: fine)').matches ?? false;

/** Grows with its text up to five lines, then scrolls. */
export function MessageField({ value, onChangeText, onSend }: MessageFieldProps) {
  const { t } = useTranslation();
  const [isFocused, setFocused] = useState(false);
  const press = (event: TextInputKeyPressEvent) => {
    if (!hasOwnKeys() || !isSendKey(event.nativeEvent as unknown as KeyboardEvent)) return;
    event.preventDefault();
    onSend();
  };
  const look = [styles.text, weightStyle('normal', value)];
  return (
    <View style={[styles.frame, isFocused && styles.focused]}>
      {/* Gives the frame its height; the space keeps an empty last line. */}
      <Text aria-hidden allowFontScaling={false} style={[look, styles.measure]}>
        {value}&#8203;
      </Text>
      <TextInput
        multiline
        value={value}
        maxLength={LONGEST}
        placeholder="Aa"
        placeholderTextColor={INK.gray}
        aria-label={t('chat.message')}
        allowFontScaling={false}
        selectionColor={COLOR.primary[500]}
        onChangeText={onChangeText}
        onKeyPress={press}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[look, styles.input]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    minWidth: 0,
    maxHeight: 120,
    marginStart: 4,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 22,
    backgroundColor: COLOR.white,
  },
  focused: { borderColor: COLOR.primary[500] },
  // With smaller letters iPhones would zoom in.
  text: { paddingHorizontal: 16, paddingVertical: 10, fontSize: 16, lineHeight: 22, color: COLOR.gray[900] },
  measure: { opacity: 0 },
  input: {
    ...StyleSheet.absoluteFill,
    textAlignVertical: 'top',
    // The frame shows the focus.
    outlineStyle: 'none',
    caretColor: COLOR.primary[500],
  } as object,
});
