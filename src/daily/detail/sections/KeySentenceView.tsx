import { StyleSheet, View } from 'react-native';

import type { TopicDetail } from '@/core/model/topicRecords';
import { I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { SpeakerButton } from '@/ui/sounds';
import { COLOR, INK } from '@/ui/theme';

import { answersOf } from './answersOf';
import { DetailSection } from './DetailSection';
import { hasKeySentences } from './hasKeySentences';

interface SentenceProps {
  text: string;
  audio?: string | null;
  color?: string;
}

const Sentence = ({ text, audio, color }: SentenceProps) => (
  <View style={styles.sentence}>
    <I18Text text={text} color={color} weight={color ? 'normal' : 'medium'} style={styles.text} />
    {audio ? <SpeakerButton uri={audio} text={text} size={20} /> : null}
  </View>
);

/** Questions of the lesson and how to answer them, to read and to hear. */
export function KeySentenceView({ topic: { outlines, type } }: { topic: Pick<TopicDetail, 'outlines' | 'type'> }) {
  if (outlines.length === 0 || !hasKeySentences(type)) return null;
  return (
    <DetailSection tx="common.keySentence">
      {outlines.map((outline, index) => (
        <View key={index} style={styles.card}>
          <Sentence text={outline.question} audio={outline.question_audio} />
          {answersOf(outline).map((answer, place) => (
            <Sentence key={place} {...answer} color={INK.orange} />
          ))}
        </View>
      ))}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    borderRadius: 16,
    paddingHorizontal: SPACE.card,
    paddingVertical: 12,
    backgroundColor: COLOR.gray[50],
  },
  /** As far apart as fingers need it. */
  sentence: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  text: { flexShrink: 1, lineHeight: 22 },
});
