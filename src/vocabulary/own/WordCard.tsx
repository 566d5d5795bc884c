import { useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';

import type { OwnWord } from '@/core/api/vocabulary';
import { useTranslation } from '@/i18n';
import { Divider, Icon } from '@/ui';
import { COLOR, INK, weightStyle } from '@/ui/theme';

interface WordCardProps {
  word: OwnWord;
  isLocked: boolean;
  onChange: (word: OwnWord) => void;
  onDelete?: () => void;
}

/** A card to write on: the word in large letters, and below it what it means. */
export function WordCard({ word, isLocked, onChange, onDelete }: WordCardProps) {
  const { t } = useTranslation();
  const [isFocused, setFocused] = useState(false);
  const meaning = useRef<TextInputInstance>(null);
  const shared = {
    readOnly: isLocked,
    placeholderTextColor: INK.gray,
    allowFontScaling: false,
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
  };
  return (
    <View style={[styles.card, isFocused && styles.focused]}>
      <TextInput
        {...shared}
        value={word.vocabulary}
        placeholder={t('vocabulary.bookmark_english_word')}
        aria-label={t('vocabulary.bookmark_english_word')}
        autoCapitalize="none"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => meaning.current?.focus()}
        onChangeText={(vocabulary) => onChange({ ...word, vocabulary })}
        style={[styles.text, styles.word, weightStyle('medium', word.vocabulary)]}
      />
      <Divider />
      <TextInput
        {...shared}
        ref={meaning}
        multiline
        value={word.meaning}
        placeholder={t('vocabulary.bookmark_meaning')}
        aria-label={t('vocabulary.bookmark_meaning')}
        onChangeText={(text) => onChange({ ...word, meaning: text })}
        style={[styles.text, styles.meaning, weightStyle('normal', word.meaning)]}
      />
      {onDelete && (
        <Icon
          icon="delete"
          size={24}
          accessibilityLabel={t('vocabulary.delete_title')}
          onPress={onDelete}
          containerStyle={styles.delete}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 240,
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  focused: { borderColor: COLOR.primary[500] },
  text: {
    paddingHorizontal: 16,
    color: COLOR.gray[900],
    // The card shows the focus.
    outlineStyle: 'none',
  } as object,
  word: { height: 64, fontSize: 24 },
  meaning: { flexGrow: 1, paddingVertical: 16, fontSize: 16, lineHeight: 24, textAlignVertical: 'top' },
  delete: {
    alignSelf: 'flex-end',
    width: 44,
    height: 44,
    margin: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
