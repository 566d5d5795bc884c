import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import { useTranslation } from '@/i18n';
import { Input, WritingCard } from '@/ui';
import { SPACE } from '@/ui/layout/space';

interface NoteFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** It can only be read for now. */
  isLocked: boolean;
}

/** As high as a note needs, less where the keyboard leaves no room. */
export function NoteField({ value, onChangeText, isLocked }: NoteFieldProps) {
  const { t } = useTranslation();
  const field = useRef<TextInputInstance>(null);
  const clear = () => {
    onChangeText('');
    field.current?.focus();
  };
  return (
    <WritingCard
      bin={{ testID: 'note.clear', accessibilityLabel: t('room.clearText'), disabled: isLocked, onPress: clear }}
      style={styles.card}
    >
      <Input
        ref={field}
        testID="note.textInput"
        editable={!isLocked}
        multiline
        value={value}
        placeholder={t('vocabulary.createNote')}
        onChangeText={onChangeText}
        style={styles.text}
      />
    </WritingCard>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, flexBasis: 0, minHeight: 140, maxHeight: 400 },
  text: { flex: 1, padding: SPACE.card, fontSize: 24, lineHeight: 32 },
});
