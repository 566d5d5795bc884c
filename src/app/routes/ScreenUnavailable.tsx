import { StyleSheet } from 'react-native';

import { MainButton } from '@/ui/button/MainButton';
import { FailureView } from '@/ui/screen/FailureView';

import { useWayBack } from './useWayBack';

/** A page whose code could not be fetched. */
export function ScreenUnavailable({ onRetry }: { onRetry: () => void }) {
  const goBack = useWayBack();
  return (
    <>
      <FailureView onRetry={onRetry} />
      {goBack && <MainButton tx="common.back" look="quiet" onPress={goBack} style={styles.back} />}
    </>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: 'center', marginBottom: 32 },
});
