import { StyleSheet, View } from 'react-native';

import type { VocabularyWord } from '@/core/model/topicRecords';
import { I18Text, Icon, Image } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR, INK } from '@/ui/theme';

import { LargeText } from '../practice/LargeText';
import { useCardLayout } from './useCardLayout';

export const hasPicture = !isTablet;

const PADDING = 16;

/** The word, below its picture. */
export function CardFront({ word }: { word: VocabularyWord }) {
  const { vocabulary, pronunciation, image = '' } = word;
  const isWide = useIsWide();
  const { cardWidth } = useCardLayout();
  const room = (hasPicture && isWide ? cardWidth / 2 : cardWidth) - 2 * PADDING;
  return (
    <View style={[styles.front, isWide && styles.wide]}>
      {hasPicture && (
        <Image
          source={image}
          // Whatever room there is for it: what the word means is seen whole.
          resizeMode="contain"
          fallback={
            <View style={styles.noPicture}>
              <Icon icon="learnNew" size={64} />
            </View>
          }
          style={styles.picture}
        />
      )}
      <View style={[styles.word, isWide ? styles.beside : styles.below]}>
        <LargeText text={vocabulary} room={room} />
        {pronunciation ? <I18Text text={pronunciation} size={19} align="center" color={INK.gray} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Its own white: under a pointer that stays over it, a whole card would be grey. */
  front: { flexGrow: 1, flexShrink: 1, backgroundColor: COLOR.white },
  /** A phone held sideways is too low for one above the other. */
  wide: { flexDirection: 'row' },
  picture: { flexBasis: '50%', flexShrink: 1 },
  noPicture: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLOR.primary[100],
  },
  word: { flexGrow: 1, justifyContent: 'center', gap: 8, padding: PADDING },
  beside: { flexBasis: '50%', flexShrink: 1 },
  /** The speaker stands there. */
  below: { paddingBottom: 56 },
});
