import { StyleSheet, View } from 'react-native';

import { ProgressRow } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

/** How far the learner has come, among cards or questions. */
export const PracticeProgress = ({ index, count }: { index: number; count: number }) => (
  <View style={styles.band}>
    <ProgressRow text={`${index + 1}/${count}`} percent={((index + 1) / count) * 100} style={paddedColumn} />
  </View>
);

const styles = StyleSheet.create({ band: { backgroundColor: COLOR.white } });
