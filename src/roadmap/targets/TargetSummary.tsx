import { StyleSheet, View } from 'react-native';

import type { RoadmapStage } from '@/core/model/roadmapRecords';
import { useUserInfo } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { I18Text, Icon } from '@/ui';
import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import { TargetBar } from './TargetBar';

/** In the learner's language: what the page is about. */
const LABELS = { vi: 'targetvi', en: 'targeten', th: 'targetth' } as const;

interface TargetSummaryProps {
  stage: RoadmapStage;
  /** The objectives stand beside it, else below. */
  isBeside: boolean;
}

/** How far the learner is with a stage, and the encouragement to go on. */
export function TargetSummary({ stage, isBeside }: TargetSummaryProps) {
  const { t } = useTranslation();
  const label = LABELS[useUserInfo()?.lang as keyof typeof LABELS];
  const { objective_completed_count: reached, learning_objectives: all } = stage;
  return (
    <View style={styles.summary}>
      <Icon icon="fighting" size={Math.min(200, useScreenSize().height / 3)} />
      {label && <Icon icon={label} accessibilityLabel={t('common.target')} />}
      <View style={styles.box}>
        <View style={[styles.pointer, isBeside ? styles.aside : styles.down]} />
        <I18Text text={`${reached}/${all.length}`} size="lg" weight="bold" align="center" />
        <TargetBar stage={stage} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { ...column, alignItems: 'center', gap: SPACE.blocks, paddingBottom: 12 },
  box: { alignSelf: 'stretch', gap: 8, padding: SPACE.card, borderRadius: 16, backgroundColor: COLOR.white },
  /** A corner of it looks out of the box. */
  pointer: {
    position: 'absolute',
    width: 16,
    height: 16,
    borderRadius: 2,
    transform: [{ rotate: '45deg' }],
    backgroundColor: COLOR.white,
  },
  down: { bottom: -6, alignSelf: 'center' },
  aside: { end: -6, top: '50%', marginTop: -8 },
});
