import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text, KeyboardScrollView, MainButton, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { BackBar } from '../BackBar';

interface ProfileStepPageProps {
  title: string;
  onBack?: () => void;
  isComplete?: boolean;
  isBusy?: boolean;
  onContinue: () => void;
  children: ReactNode;
}

/** One question about the learner. Its button stays in reach, however long the answers are. */
export function ProfileStepPage({
  title,
  onBack,
  isComplete = true,
  isBusy,
  onContinue,
  children,
}: ProfileStepPageProps) {
  return (
    <Screen safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.page}>
      <View style={styles.bar}>{onBack && <BackBar onBack={onBack} />}</View>
      <View style={styles.column}>
        <I18Text text={title} preset="heading" size="lg" role="heading" aria-level={1} align="center" />
        <KeyboardScrollView style={styles.answers} contentContainerStyle={styles.list} alwaysBounceVertical={false}>
          {children}
        </KeyboardScrollView>
        <MainButton tx="common.continue" look="blue" disabled={!isComplete} isLoading={isBusy} onPress={onContinue} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: SPACE.dialog },
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 500, gap: 20 },
  // All titles stand at the same height.
  bar: { alignSelf: 'stretch', height: 60 },
  // The focus ring of a row at the edge needs room.
  answers: { flex: 1, marginHorizontal: -4 },
  list: { gap: SPACE.cards, padding: 4 },
});
