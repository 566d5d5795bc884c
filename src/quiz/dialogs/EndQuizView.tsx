/*
 * Puts a message and two buttons into `QuizDialog`, one to give up and one to go on. It keeps no
 * state: `isShow` opens it, and each way out is a callback, so it stays open until the caller
 * changes `isShow`.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { I18Text, MainButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { QuizDialog } from './QuizDialog';

interface EndQuizViewProps {
  isShow: boolean;
  /** The learner goes on with the quiz. */
  onNext: () => void;
  /**
   * The learner gives up, by the quiet button.
   */
  onSkip: () => void;
  /**
   * Handed on to the dialog, for a tap on the dim.
   */
  onDismiss: () => void;
}

/** Asks who is about to leave a quiz in its middle. */
export function EndQuizView({ isShow, onNext, onSkip, onDismiss }: EndQuizViewProps) {
  const { t } = useTranslation();
  return (
    <QuizDialog isShow={isShow} icon="qZeriRev" iconSize={164} title={t('quiz.leave_title')} onDismiss={onDismiss}>
      <I18Text tx="quiz.leave_message" align="center" color={COLOR.gray[700]} />
      <View style={styles.buttons}>
        <MainButton tx="quiz.give_up" look="quiet" style={styles.button} onPress={onSkip} />
        <MainButton tx="quiz.fightOn" style={styles.button} onPress={onNext} />
      </View>
    </QuizDialog>
  );
}

/**
 * Two buttons side by side need 140 + 12 + 140 = 292. In less room the second wraps, and each
 * grows to the full width.
 */
const styles = StyleSheet.create({
  buttons: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingTop: 8 },
  button: { flexGrow: 1, flexBasis: 140 },
});
