import { StyleSheet, View } from 'react-native';

import { ChasingDots, FailureView } from '@/ui';
import { COLOR } from '@/ui/theme';

interface MissingLevelsProps {
  /** Why they could not be had; else they are on their way. */
  error: unknown;
  onRetry: () => void;
}

/** In the place of the levels. */
export const MissingLevels = ({ error, onRetry }: MissingLevelsProps) =>
  error ? (
    <FailureView isQuiet error={error} onRetry={onRetry} />
  ) : (
    <View style={styles.coming}>
      <ChasingDots color={COLOR.gray[400]} />
    </View>
  );

const styles = StyleSheet.create({
  coming: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
