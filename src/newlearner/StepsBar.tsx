import { StyleSheet } from 'react-native';

import { ProgressBar } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

/** How far a newcomer has come, from the first question to the offer of a lesson. */
export const StepsBar = ({ step, total }: { step: number; total: number }) => (
  <ProgressBar percent={(step / total) * 100} label={`${step} / ${total}`} color={COLOR.yellow} style={styles.bar} />
);

const styles = StyleSheet.create({
  bar: { alignSelf: 'center', width: isTablet ? '60%' : '84%', height: 8, marginVertical: 16, borderRadius: 5 },
});
