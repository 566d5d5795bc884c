import { ScrollView, StyleSheet, View } from 'react-native';

import type { VocabularyWord } from '@/core/model/topicRecords';
import { Flip, I18Text, LottieAnimationView, Touch, useReadInFront } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { SpeakerButton } from '@/ui/sounds';
import { COLOR } from '@/ui/theme';

import { CARD_FRAME } from './cardFrame';
import { CardFront, hasPicture } from './CardFront';

interface FlashCardProps {
  item: VocabularyWord;
  /** In the middle: it is read as soon as it comes, and a key turns it. */
  isInFront: boolean;
  isTurned: boolean;
  isRemember: boolean;
  /** Confetti falls over it, once. */
  isCelebrated: boolean;
  onFlipCard: () => void;
  onCelebrated: () => void;
}

/** Meanings can begin with a dash, as in a list. In the middle of a card that looks lost. */
const withoutDashes = (lines: string): string => lines.replace(/^\s*-\s*/gm, '');

/** A word on its front, what it means on its back. */
export function FlashCard({
  item,
  isInFront,
  isTurned,
  isRemember,
  isCelebrated,
  onFlipCard,
  onCelebrated,
}: FlashCardProps) {
  const { vocabulary, audio, meaning, english_meaning } = item;
  const card = useReadInFront(isInFront);
  return (
    <Flip isTurned={isTurned} style={[styles.card, isRemember && styles.remembered]}>
      <ScrollView
        // Long texts scroll, a picture gives way.
        contentContainerStyle={!isTurned && hasPicture ? styles.whole : styles.growing}
        showsVerticalScrollIndicator={false}
        style={styles.side}
      >
        <Touch ref={card} role="button" onPress={onFlipCard} style={styles.area}>
          {isTurned ? (
            <View style={styles.back}>
              {meaning ? <I18Text text={meaning} size={19} weight="medium" align="center" /> : null}
              {english_meaning ? <I18Text text={withoutDashes(english_meaning)} size={19} align="center" /> : null}
            </View>
          ) : (
            <CardFront word={item} />
          )}
        </Touch>
      </ScrollView>
      {!isTurned && audio ? (
        <View style={styles.speaker}>
          <SpeakerButton uri={audio} text={vocabulary} size={28} tintColor={COLOR.primary[500]} />
        </View>
      ) : null}
      {isCelebrated && (
        <LottieAnimationView
          type="confetti"
          loop={false}
          onAnimationFinish={onCelebrated}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Flip>
  );
}

const styles = StyleSheet.create({
  card: CARD_FRAME,
  remembered: { borderColor: COLOR.green[700] },
  side: { flex: 1 },
  whole: { height: '100%' },
  growing: { flexGrow: 1 },
  area: { flexGrow: 1, flexShrink: 1 },
  back: { flexGrow: 1, justifyContent: 'center', gap: SPACE.blocks, padding: 24, backgroundColor: COLOR.white },
  speaker: { position: 'absolute', end: 16, bottom: 16 },
});
