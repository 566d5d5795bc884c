import { StyleSheet } from 'react-native';

import { Motion } from '@/ui';

import { BackBar } from '../BackBar';
import { CodeStep } from './CodeStep';
import type { useCodeCheck } from './useCodeCheck';

/** Takes the place of the form that has asked for a code, and leads back to it. */
export function CodePage({ check }: { check: ReturnType<typeof useCodeCheck> }) {
  return (
    <Motion isShown from="fade" style={styles.page}>
      <BackBar onBack={check.back} />
      <CodeStep
        phone={check.sent?.phone ?? ''}
        resends={check.resends}
        isBusy={check.isConfirming}
        onConfirm={check.confirm}
        onResend={check.resend}
      />
    </Motion>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20 },
});
