import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import type { OwnWord } from '@/core/api/vocabulary';
import { useTranslation } from '@/i18n';
import { Divider, Input, WritingCard } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';

interface WordCardProps {
  word: OwnWord;
  isLocked: boolean;
  onChange: (word: OwnWord) => void;
  onDelete?: () => void;
}

/** The word in large letters, and below it what it means. */
export function WordCard({ word, isLocked, onChange, onDelete }: WordCardProps) {
  const { t } = useTranslation();
  const isZoomed = useIsZoomed();
  const meaning = useRef<TextInputInstance>(null);
  return (
    <WritingCard
      bin={onDelete && { accessibilityLabel: t('vocabulary.delete_title'), disabled: isLocked, onPress: onDelete }}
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
        style={[styles.word, isZoomed && styles.narrow]}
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
  word: { minHeight: 64, paddingHorizontal: SPACE.card, fontSize: 24 },
  narrow: { fontSize: 18 },
  meaning: { flexGrow: 1, padding: SPACE.card, lineHeight: 24 },
});
