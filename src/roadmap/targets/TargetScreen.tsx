import { StyleSheet, View } from 'react-native';

import { useClosePage, useParams } from '@/shell/router';
import { CloseButton, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import { TargetList } from './TargetList';
import { TargetSummary } from './TargetSummary';

/** What a stage of a course teaches, and what of it the learner has reached. */
export default function TargetScreen() {
  const { stage } = useParams('Target');
  const objectives = stage.learning_objectives;
  const { width, height } = useScreenSize();
  const isBeside = width > height && objectives.length > 0;
  const summary = <TargetSummary stage={stage} isBeside={isBeside} />;
  return (
    <Screen safeAreaEdges={['top', 'bottom']} backgroundColor={COLOR.background[500]}>
      <CloseButton onPress={useClosePage()} style={styles.close} />
      <View style={styles.page}>
        {isBeside && <View style={styles.side}>{summary}</View>}
        <View style={styles.list}>
          <TargetList data={objectives} header={isBeside ? undefined : summary} />
        </View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', margin: SPACE.page },
  page: { flex: 1, flexDirection: 'row' },
  side: { width: '40%', justifyContent: 'center', padding: SPACE.page, paddingTop: 0 },
  list: { flex: 1 },
});
