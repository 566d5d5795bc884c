import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Icon } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { StepView } from './StepView';

interface TopBarGlobalViewProps {
  /** The logo leads back. */
  onBack?: () => void;
  /** The one that the learner has reached, from 1. */
  step?: number;
  /** Shows the steps. */
  rightstep?: boolean;
  /** Shows the sign of a menu. */
  menu?: boolean;
}

/** Stands above the pages on which learners from abroad buy. */
export function TopBarGlobalView({ onBack, step, rightstep = false, menu = false }: TopBarGlobalViewProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <View style={styles.start}>
        <Icon icon="hLogo" accessibilityLabel={onBack ? t('common.back') : 'Tavo'} onPress={onBack} />
      </View>
      <View style={styles.steps}>{rightstep && <StepView currentStep={step} />}</View>
      <View style={styles.end}>{menu && <Icon icon="menu" />}</View>
    </View>
  );
}

const SIDE = 120;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 52,
    paddingStart: SPACE.page,
    paddingEnd: 24,
    backgroundColor: COLOR.white,
  },
  start: { flexGrow: isTablet ? 0 : 1, alignItems: 'flex-start', minWidth: SIDE },
  steps: { flexDirection: 'row', flexGrow: isTablet ? 1 : 0, flexShrink: 1, justifyContent: 'center' },
  end: { alignItems: 'flex-end', minWidth: isTablet ? SIDE : undefined },
});
