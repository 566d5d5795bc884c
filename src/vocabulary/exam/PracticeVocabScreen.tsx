import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { messageOf } from '@/core/http/ApiError';
import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { network } from '@/platform/network';
import { $router, useClosePage } from '@/shell/router';
import { Header, MessageView, Screen } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { useLocalSound } from '@/ui/sounds';

import { PracticeProgress } from '../practice/PracticeProgress';
import { Exam, isRight } from './Exam';
import { ExamFoot } from './ExamFoot';
import { ExamQuestion } from './ExamQuestion';
import { ExamSkeleton } from './ExamSkeleton';
import { PopupBackPractise } from './PopupBackPractise';

// Without a connection the page says why there is no exam.
fetchIcons('zerirev', 'check', 'close', 'qcheck', 'qwrong');

/** Asks the learner about words of the word book, one after another. */
export function PracticeVocabScreen() {
  const { t } = useTranslation();
  const { play } = useLocalSound();
  const close = useClosePage();
  const [exam] = useState(() => new Exam(api.vocabulary, (examID) => $router.replace('PracticeResult', { examID })));
  const state = useStateOf(exam.state);
  const { id = '', questions, isLoading, error } = state;
  const [isLeaving, setLeaving] = useState(false);
  const hasQuestions = questions.length > 0;
  const verdict = isRight(state);

  useEffect(() => void exam.begin(), [exam]);
  useEffect(() => (error ? network.onReturn(() => void exam.begin()) : undefined), [error, exam]);
  useEffect(() => {
    if (verdict !== undefined) void play(verdict ? 'correctVocab' : 'wrongVocab');
  }, [play, verdict]);

  return (
    <Screen safeAreaEdges={['bottom']}>
      <Header hasLine title={t('common.review')} onBack={hasQuestions ? () => setLeaving(true) : close} />
      {hasQuestions ? (
        <View style={styles.exam}>
          <PracticeProgress index={state.currentIndex} count={questions.length} />
          <ExamQuestion key={state.currentIndex} state={state} onChoose={exam.fetchQuestionResult} />
          <ExamFoot state={state} onContinue={exam.onContinue} />
        </View>
      ) : isLoading ? (
        <ExamSkeleton />
      ) : (
        <MessageView
          icon="zerirev"
          text={error ? messageOf(error) : t('error.default')}
          action={{ tx: 'vocabulary.action_retry', look: 'blue', onPress: () => void exam.begin() }}
        />
      )}
      <PopupBackPractise visible={isLeaving} onClose={() => setLeaving(false)} examID={id} />
    </Screen>
  );
}

const styles = StyleSheet.create({ exam: { flex: 1 } });
