import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import type { OwnWord } from '@/core/api/vocabulary';
import { useTranslation } from '@/i18n';
import { Divider, Input, WritingCard } from '@/ui';

interface WordCardProps {
  word: OwnWord;
  isLocked: boolean;
  onChange: (word: OwnWord) => void;
  onDelete?: () => void;
}

/** The word in large letters, and below it what it means. */
export function WordCard({ word, isLocked, onChange, onDelete }: WordCardProps) {
  const { t } = useTranslation();
  const meaning = useRef<TextInputInstance>(null);
  return (
    <WritingCard
      bin={onDelete && { accessibilityLabel: t('vocabulary.delete_title'), onPress: onDelete }}
      style={styles.card}
    >
      <Input
        editable={!isLocked}
        value={word.vocabulary}
        placeholder={t('vocabulary.bookmark_english_word')}
        autoCapitalize="none"
        // Keyboards of other languages would make another word of it.
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => meaning.current?.focus()}
        onChangeText={(vocabulary) => onChange({ ...word, vocabulary })}
        weight="medium"
        style={styles.word}
      />
      <Divider />
      <Input
        ref={meaning}
        editable={!isLocked}
        multiline
        value={word.meaning}
        placeholder={t('vocabulary.bookmark_meaning')}
        onChangeText={(text) => onChange({ ...word, meaning: text })}
        style={styles.meaning}
      />
    </WritingCard>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 240 },
  word: { height: 64, paddingHorizontal: 16, fontSize: 24 },
  meaning: { flexGrow: 1, padding: 16, lineHeight: 24 },
});
