import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useClosePage } from '@/shell/router';
import { FailureView, I18Text, MainButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { useLocalSound } from '@/ui/sounds';

import { useQuiz } from '../attempt/QuizProvider';
import { QuizCard } from '../QuizCard';
import { ScoreBadge } from './ScoreBadge';

const BADGE = 280;

/** How many answers were right, and the way back to where the learner came from. */
export function QuizResultPanel() {
  const { result, totalQuestion, resultError, onResult } = useQuiz();
  const hasFailed = resultError !== undefined;
  const { play } = useLocalSound();
  const { height } = useScreenSize();
  const { bottom } = useSafeAreaInsets();
  const close = useClosePage();
  useEffect(() => void play('done'), [play]);

  const isLow = useIsLow();
  const isBeside = useIsWide() && isLow;
  const isHomeInside = isTablet || isLow;
  const lesser = isHomeInside ? 'quiet' : 'white';
  const home = (
    <MainButton label="Trở lại trang chủ" look={hasFailed ? lesser : 'primary'} style={styles.home} onPress={close} />
  );
  return (
    <>
      <QuizCard>
        <ScrollView contentContainerStyle={styles.scrolled}>
          <View style={[styles.content, isBeside && styles.beside]}>
            {hasFailed ? (
              <FailureView error={resultError} onRetry={() => void onResult()} />
            ) : (
              <ScoreBadge count={result?.correct_count} total={totalQuestion} size={Math.min(BADGE, height * 0.33)} />
            )}
            <View style={styles.words}>
              {!hasFailed && <I18Text text={result?.encourage_text} size="lg" weight="medium" align="center" />}
              {isHomeInside && home}
            </View>
          </View>
        </ScrollView>
      </QuizCard>
      {!isHomeInside && <View style={{ paddingTop: 16, paddingBottom: bottom }}>{home}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  scrolled: { flexGrow: 1 },
  /** What shines beyond it is nothing to scroll to. */
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: SPACE.blocks,
    padding: SPACE.dialog,
    overflow: 'hidden',
  },
  /** A phone held sideways has room for the words beside the badge only. */
  beside: { flexDirection: 'row' },
  words: { width: '100%', maxWidth: 400, flexShrink: 1, alignItems: 'center', gap: 24 },
  home: { alignSelf: 'center', width: '100%', maxWidth: 400 },
});
