import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import type { VocabularyWord } from '@/core/model/topicRecords';
import { changeWords } from '@/core/queries/wordBook';
import { useStateOf } from '@/core/State';
import { write } from '@/core/write';
import { Pager } from '@/ui';
import { TapShield } from '@/ui/guard';
import { SPACE } from '@/ui/layout/space';
import { useLocalSound } from '@/ui/sounds';

import { PracticeProgress } from '../practice/PracticeProgress';
import { CardButtons } from './CardButtons';
import { CARD_ROOM } from './cardFrame';
import { FlashCard } from './FlashCard';
import { FlashCards } from './FlashCards';
import { GAP, useCardLayout } from './useCardLayout';

const rememberWord = write(api.vocabulary.rememberVocab, 'repeat');

/** The cards in a row, how far the learner has come, and the buttons for the one in the middle. */
export function CardTable({ words }: { words: readonly VocabularyWord[] }) {
  const { edges } = useCardLayout();
  const { play } = useLocalSound();
  const [cards] = useState(() => new FlashCards((id) => changeWords(rememberWord(id)), play));
  const { turned, remembered, saving, celebrated } = useStateOf(cards.state);
  const [index, setIndex] = useState(0);
  const current = words[index]?.id ?? 0;
  return (
    <View style={styles.page}>
      <PracticeProgress index={index} count={words.length} />
      <View style={styles.table}>
        <View style={CARD_ROOM}>
          <Pager index={index} onTurn={setIndex} isEager edges={edges}>
            {words.map((word, place) => (
              <View key={word.id} style={styles.place}>
                <FlashCard
                  item={word}
                  isInFront={place === index}
                  isTurned={turned.has(word.id)}
                  isRemember={remembered.has(word.id)}
                  isCelebrated={celebrated === word.id}
                  onFlipCard={() => cards.flip(word.id)}
                  onCelebrated={cards.endCelebration}
                />
              </View>
            ))}
          </Pager>
        </View>
        <CardButtons
          index={index}
          count={words.length}
          onTurn={(next) => {
            void play('next');
            setIndex(next);
          }}
          isTurned={turned.has(current)}
          isRemember={remembered.has(current)}
          isSaving={saving.has(current)}
          onRemember={() => void cards.remember(current)}
        />
      </View>
      {/* The second half of a double tap would turn a card back before anything could be read. */}
      <TapShield of={turned} isUnderFinger />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: SPACE.blocks, paddingBottom: 16 },
  table: { flex: 1, justifyContent: 'center', gap: SPACE.blocks },
  place: { flex: 1, paddingHorizontal: GAP },
});
