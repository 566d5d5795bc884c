import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VocabularyWord } from '@/core/model/topicRecords';
import { linesOf } from '@/core/text';
import { useMachineTranslation } from '@/core/useMachineTranslation';
import { I18Text, Image, TranslateLink } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SpeakerButton } from '@/ui/sounds';
import { COLOR, INK } from '@/ui/theme';

import type { WordList } from './actionOf';
import { CARD, PICTURE } from './cardShape';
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
  const { vocabulary, pronunciation, audio, image, meaning, english_meaning = '' } = item;
  const translation = useMachineTranslation([vocabulary, ...linesOf(english_meaning)]);
  const [ofWord, ...ofLines] = translation.translations ?? [];
  const picture = image ? <Image source={image} style={styles.picture} /> : null;
  return (
    <View style={CARD}>
      {isTablet && picture}
      <View style={styles.texts}>
        <View style={styles.top}>
          {!isTablet && picture}
          <View style={styles.word}>
            <I18Text text={vocabulary} size="md" weight="bold" />
            {(pronunciation || audio) && (
              <View style={styles.sound}>
                {pronunciation ? <I18Text text={pronunciation} size="xs" color={INK.gray} /> : null}
                {audio ? <SpeakerButton uri={audio} text={vocabulary} size={20} /> : null}
              </View>
            )}
            <Translated text={ofWord} />
            {meaning ? <I18Text text={meaning} size="sm" /> : null}
          </View>
          <WordActions item={item} {...actions} />
        </View>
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
      </View>
    </View>
  );
});

const Translated = ({ text }: { text?: string }) =>
  text ? <I18Text text={text} size="sm" color={COLOR.gray[700]} style={styles.quote} /> : null;

const styles = StyleSheet.create({
  picture: { width: PICTURE, height: PICTURE, borderRadius: 12 },
  texts: { flex: 1, gap: 8 },
  /** At 200 % zoom the word comes below the picture. */
  top: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  /** Beside it there is room for the icon. */
  word: { flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: 4, paddingEnd: 36 },
  /** Above the texts: a finger reaches beyond the speaker. */
  sound: { flexDirection: 'row', alignItems: 'center', gap: 8, zIndex: 1 },
  quote: { borderStartWidth: 3, borderColor: COLOR.gray[300], paddingStart: 10 },
});
