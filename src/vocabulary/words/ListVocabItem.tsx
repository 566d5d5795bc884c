import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { VocabularyWord } from '@/core/model/topicRecords';
import { linesOf } from '@/core/text';
import { useMachineTranslation } from '@/core/useMachineTranslation';
import { I18Text, TranslateLink } from '@/ui';
import { COLOR, INK } from '@/ui/theme';
import { WordEntry } from '@/ui/words';

import type { WordList } from './actionOf';
import { CARD } from './cardShape';
import { WordActions } from './WordActions';

export interface ListVocabItemProps {
  item: VocabularyWord;
  /** Where it stands: among a topic's words, the remembered ones, or all. */
  type?: WordList;
  /** Saves a topic's word; in the other lists it takes the word out. */
  onPress: (word: VocabularyWord) => Promise<unknown>;
  /** Takes a topic's word out of the word book. */
  onUnsaved?: (word: VocabularyWord) => Promise<unknown>;
}

/** A word of the word book: how it is said, what it means, and what can be done with it. */
export const ListVocabItem = memo(function ListVocabItem({ item, ...actions }: ListVocabItemProps) {
  const { vocabulary, english_meaning = '' } = item;
  const translation = useMachineTranslation([vocabulary, ...linesOf(english_meaning)]);
  const [ofWord, ...ofLines] = translation.translations ?? [];
  return (
    <WordEntry
      word={item}
      translation={<Translated text={ofWord} />}
      action={<WordActions item={item} {...actions} />}
      style={CARD}
    >
      {english_meaning ? <I18Text text={`${english_meaning.startsWith('-') ? '' : '- '}${english_meaning}`} /> : null}
      {ofLines.map((text, place) => (
        <Translated key={place} text={text} />
      ))}
      <TranslateLink
        translation={translation}
        credit="Translated by"
        icon="translateicon"
        color={INK.orange}
        size="xs"
      />
    </WordEntry>
  );
});

const Translated = ({ text }: { text?: string }) =>
  text ? <I18Text text={text} size="sm" color={COLOR.gray[700]} style={styles.quote} /> : null;

const styles = StyleSheet.create({
  quote: { borderStartWidth: 3, borderColor: COLOR.gray[300], paddingStart: 10 },
});
