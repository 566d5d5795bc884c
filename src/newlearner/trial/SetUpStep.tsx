import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsTrialVietNamUser } from '@/core/store/segments';
import { type SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { type TranslationKey, useTranslation } from '@/i18n';
import { TrackingService } from '@/shell/tracking';
import { I18Text, Icon, Motion, useReadInFront } from '@/ui';
import { SPACE } from '@/ui/layout/space';

const STILL_THERE_AFTER_MS = 5000;

/** Tell that a learner has stayed. */
const LATER = { View_Topic_Test: 'View_Topic_Test_5s', View_Teacher_Test: 'View_Teacher_Test_5s' } as const;

interface SetUpStepProps {
  of: SetUpLessonStep;
  tx: TranslationKey;
  /** Tells that the step is seen. */
  event: keyof typeof LATER | 'View_Confirm_Pay_Test';
  onBack?: () => void;
  children: ReactNode;
}

/** One step of the set-up, while it is its turn. It comes from the side on which it lies. */
export function SetUpStep({ of, tx, event, onBack, children }: SetUpStepProps) {
  const { t } = useTranslation();
  const { step } = useSetUpTrialLesson();
  const isGlobal = !useIsTrialVietNamUser();
  const [last, setLast] = useState<{ step: SetUpLessonStep; from?: 'left' | 'right' }>({ step });
  if (last.step !== step) setLast({ step, from: step < last.step ? 'left' : 'right' });

  const isShown = step === of;
  // A step that was there from the start is part of its tab.
  const title = useReadInFront(isShown && last.from !== undefined);
  useEffect(() => {
    if (!isShown) return;
    void TrackingService.logMKT(event, isGlobal);
    if (!isGlobal || event === 'View_Confirm_Pay_Test') return;
    const timer = setTimeout(() => void TrackingService.logMKT(LATER[event]), STILL_THERE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isShown, event, isGlobal]);

  if (!isShown) return null;
  return (
    <Motion isShown from={last.from ?? 'right'} style={styles.step}>
      <View style={styles.header}>
        {onBack && <Icon icon="back" accessibilityLabel={t('common.back')} onPress={onBack} />}
        <View ref={title} accessible role="heading" aria-level={2} style={styles.title}>
          <I18Text tx={tx} size={24} weight="bold" align="center" />
        </View>
        {onBack && <View style={styles.counterpart} />}
      </View>
      {children}
    </Motion>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SPACE.page, paddingVertical: 12 },
  title: { flex: 1 },
  /** Keeps the title in the middle. */
  counterpart: { width: 24 },
});
