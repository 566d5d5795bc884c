import { StyleSheet, View } from 'react-native';

import { ChasingDots, FailureView } from '@/ui';
import { COLOR } from '@/ui/theme';

interface MissingLevelsProps {
  /** Else they are on their way. */
  hasFailed: boolean;
  onRetry: () => void;
}

/** In the place of the levels. */
export const MissingLevels = ({ hasFailed, onRetry }: MissingLevelsProps) =>
  hasFailed ? (
    <FailureView isQuiet onRetry={onRetry} />
  ) : (
    <View style={styles.coming}>
      <ChasingDots color={COLOR.gray[400]} />
    </View>
  );

const styles = StyleSheet.create({
  coming: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
