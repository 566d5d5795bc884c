import { useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Icon } from '@/ui';
import { COLOR, INK, weightStyle } from '@/ui/theme';

interface NoteFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** It can only be read for now. */
  isLocked: boolean;
}

/** As high as a note needs, less where the keyboard leaves no room. */
export function NoteField({ value, onChangeText, isLocked }: NoteFieldProps) {
  const { t } = useTranslation();
  const [isFocused, setFocused] = useState(false);
  const field = useRef<TextInputInstance>(null);
  const placeholder = t('vocabulary.createNote');
  const clear = () => {
    onChangeText('');
    field.current?.focus();
  };
  return (
    <View style={[styles.frame, isFocused && styles.focused]}>
      <TextInput
        ref={field}
        testID="note.textInput"
        multiline
        value={value}
        editable={!isLocked}
        placeholder={placeholder}
        placeholderTextColor={INK.gray}
        aria-label={placeholder}
        allowFontScaling={false}
        selectionColor={COLOR.primary[500]}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.input, weightStyle('normal', value || placeholder)]}
      />
      <Icon
        icon="delete"
        size={24}
        testID="note.clear"
        accessibilityLabel={t('room.clearText')}
        disabled={isLocked}
        onPress={clear}
        containerStyle={styles.clear}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    minHeight: 140,
    maxHeight: 400,
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  focused: { borderColor: COLOR.primary[500] },
  input: {
    flex: 1,
    padding: 16,
    fontSize: 24,
    lineHeight: 32,
    color: COLOR.gray[900],
    textAlignVertical: 'top',
    // The frame shows the focus.
    outlineStyle: 'none',
    caretColor: COLOR.primary[500],
  } as object,
  clear: { alignSelf: 'flex-end', width: 44, height: 44, alignItems: 'center', justifyContent: 'center', margin: 4 },
});
