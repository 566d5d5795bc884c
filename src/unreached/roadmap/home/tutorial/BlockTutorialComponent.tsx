import { StyleSheet, View } from 'react-native';

import type { TutorialBlockConfig } from '@/core/model/topicRecords';
import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';

import { Step1Component } from './demo/Step1Component';
import { reloadGuide } from './guideQuery';
import { Step2Component } from './trial/Step2Component';

/** What a new learner does first: watch how a lesson goes, and take a free one. */
export const BlockTutorialComponent = ({ config }: { config?: TutorialBlockConfig }) =>
  config ? (
    <View style={styles.steps}>
      <Step1Component />
      <Step2Component condition={config.condition} config={config} callBackReloadUiBlock={reloadGuide} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  steps: { ...column, padding: SPACE.page },
});
