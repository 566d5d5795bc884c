import { ScrollView, StyleSheet } from 'react-native';

import { FailureView } from '@/ui';

/** Slides or a topic that could not be had. On a small phone there is less room than this takes. */
export const ContentFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ScrollView bounces={false} contentContainerStyle={styles.page}>
    <FailureView isQuiet onRetry={onRetry} />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
});
