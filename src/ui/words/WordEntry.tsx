import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { TopicVocab } from '@/core/model/topicRecords';

import { Image } from '../images';
import { isTablet } from '../layout/deviceLayout';
import { useIsZoomed } from '../layout/useIsZoomed';
import { SpeakerButton } from '../sounds';
import { I18Text } from '../text/I18Text';
import { INK } from '../theme';
import { WORD_CARD, WORD_PICTURE } from './shape';

interface WordEntryProps {
  word: Pick<TopicVocab, 'vocabulary' | 'pronunciation' | 'audio' | 'image' | 'meaning'>;
  /** The word in the learner's language, once asked for. */
  translation?: ReactNode;
  /** An icon in the corner: what can be done with the word. */
  action: ReactNode;
  /** What there is to say besides. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A word on its card: how it looks, how it is said, and what it means. */
export function WordEntry({ word, translation, action, children, style }: WordEntryProps) {
  const { vocabulary, pronunciation, audio, image, meaning } = word;
  const isBelow = useIsZoomed() && Boolean(image);
  const picture = image ? <Image source={image} style={styles.picture} /> : null;
  return (
    <View style={[WORD_CARD, style]}>
      {isTablet && picture}
      <View style={styles.texts}>
        <View style={styles.top}>
          {!isTablet && picture}
          <View style={[styles.word, isBelow && styles.below]}>
            <I18Text text={vocabulary} size="md" weight="bold" />
            {(pronunciation || audio) && (
              <View style={styles.sound}>
                {pronunciation ? <I18Text text={pronunciation} size="xs" color={INK.gray} /> : null}
                {audio ? <SpeakerButton uri={audio} text={vocabulary} size={20} /> : null}
              </View>
            )}
            {translation}
            {meaning ? <I18Text text={meaning} size="sm" /> : null}
          </View>
          <View style={styles.action}>{action}</View>
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: WORD_PICTURE, height: WORD_PICTURE, borderRadius: 12 },
  texts: { flex: 1, gap: 8 },
  /** At 200 % zoom the word comes below the picture, and away from the icon. */
  top: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  /** Beside it there is room for the icon. */
  word: { flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: 4, paddingEnd: 36 },
  below: { paddingEnd: 0 },
  /** Above the texts: a finger reaches beyond the speaker. */
  sound: { flexDirection: 'row', alignItems: 'center', gap: 8, zIndex: 1 },
  action: { position: 'absolute', top: 0, end: 0 },
});
