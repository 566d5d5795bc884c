import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import type { Id } from '@/core/model/Id';
import type { VocabularyWord } from '@/core/model/topicRecords';
import { changeWords } from '@/core/queries/changeWords';
import { useStateOf } from '@/core/State';
import { I18Text, Pager, ProgressBar } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { useLocalSound } from '@/ui/sounds';
import { COLOR } from '@/ui/theme';

import { CardButtons } from './CardButtons';
import { FlashCard } from './FlashCard';
import { FlashCards } from './FlashCards';
import { GAP, useCardLayout } from './useCardLayout';

const save = (id: Id) => changeWords(api.vocabulary.rememberVocab(id));

/** The cards in a row, how far the learner has come, and the buttons for the one in the middle. */
export function CardTable({ words }: { words: readonly VocabularyWord[] }) {
  const { edges } = useCardLayout();
  const { play } = useLocalSound();
  const [cards] = useState(() => new FlashCards(save, play));
  const { turned, remembered, saving, celebrated } = useStateOf(cards.state);
  const [index, setIndex] = useState(0);
  const current = words[index]?.id ?? 0;
  const position = `${index + 1}/${words.length}`;
  return (
    <View style={styles.page}>
      <View style={styles.progress}>
        <I18Text text={position} weight="medium" />
        <ProgressBar percent={((index + 1) / words.length) * 100} label={position} style={styles.bar} />
      </View>
      <Pager index={index} onTurn={setIndex} isEager edges={edges}>
        {words.map((word) => (
          <View key={word.id} style={styles.place}>
            <FlashCard
              item={word}
              isTurned={turned.has(word.id)}
              isRemember={remembered.has(word.id)}
              isCelebrated={celebrated === word.id}
              onFlipCard={() => cards.flip(word.id)}
              onCelebrated={cards.endCelebration}
            />
          </View>
        ))}
      </Pager>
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
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingVertical: 16 },
  progress: { ...paddedColumn, flexDirection: 'row', alignItems: 'center', gap: 12 },
  bar: { flex: 1, height: 10, borderRadius: 5, backgroundColor: COLOR.gray[200] },
  place: { flex: 1, paddingHorizontal: GAP },
});
