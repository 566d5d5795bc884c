import { ScrollView, StyleSheet, View } from 'react-native';

import type { QuizDetail } from '@/core/model/quizRecords';
import { toImageURI } from '@/core/toImageURI';
import { I18Text, Image } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

interface QuizResultQuestionViewProps {
  item: QuizDetail['questions'][number];
  /** Its place, from 0. */
  index: number;
}

const Thumb = ({ address }: { address: string }) => (
  <Image source={toImageURI(address, 256)} resizeMode="contain" style={styles.thumb} />
);

/** One question of a quiz, what the learner answered, and whether it was right. */
export function QuizResultQuestionView({ item, index }: QuizResultQuestionViewProps) {
  const { title, thumb_images = [], is_correct, answers } = item;
  const [given] = answers;
  return (
    <View style={styles.question}>
      {/* Quizzes count their questions in Vietnamese everywhere. */}
      <I18Text text={`Câu ${index + 1}: ${title}`} weight="medium" />
      {thumb_images.length > 0 && (
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {thumb_images.map((address, place) => (
            <Thumb key={place} address={address} />
          ))}
        </ScrollView>
      )}
      <I18Text>
        <I18Text tx="quiz.answerTitle" txOptions={{ answer: given?.title || '–' }} />{' '}
        <I18Text
          tx={is_correct ? 'quiz.isCorrect' : 'quiz.isWrong'}
          weight="medium"
          color={is_correct ? INK.green : INK.red}
        />
      </I18Text>
      {given?.thumb_image ? <Thumb address={given.thumb_image} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 8, paddingVertical: 16, borderTopWidth: 1, borderTopColor: COLOR.gray[150] },
  strip: { gap: 12 },
  thumb: { width: 100, height: 100, borderRadius: 8, backgroundColor: COLOR.gray[100] },
});
