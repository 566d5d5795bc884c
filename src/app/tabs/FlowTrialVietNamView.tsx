import { StyleSheet, View } from 'react-native';

import { SetUpTrialLessonProvider } from '@/newlearner';
import { TrackingProviderVN } from '@/shell/tracking/TrackingProviderVN';
import { TapShield } from '@/ui/guard';
import { outOfReach } from '@/ui/motion/outOfReach';
import { COLOR } from '@/ui/theme';

import { RegisterInfoVNPackage, SetUpTrialVNLesson } from '../routes/screens';
import { RenderTabBar } from './RenderTabBar';
import { useNewcomerSteps } from './useNewcomerSteps';
import { useTabRoot } from './useTabRoot';
import { useWayOut } from './useWayOut';

/** The root of newcomers in Vietnam. What they still have to tell or to choose lies over the tabs. */
export function FlowTrialVietNamView() {
  const { step, trial } = useNewcomerSteps();
  useTabRoot({ asksForPermissions: true });
  useWayOut(step !== undefined);
  return (
    <>
      <View {...outOfReach(step !== undefined)} style={styles.tabs}>
        <RenderTabBar />
      </View>
      {step && (
        <View style={styles.cover}>
          {step === 'register' && <RegisterInfoVNPackage />}
          {step === 'setUp' && (
            <SetUpTrialLessonProvider>
              <SetUpTrialVNLesson info={trial} />
            </SetUpTrialLessonProvider>
          )}
        </View>
      )}
      {/* Each step's last button lies over something of what comes next. */}
      <TapShield of={step} isUnderFinger />
      <TrackingProviderVN />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  /** Also while the page in it is still being fetched, and between the questions and the greeting. */
  cover: { ...StyleSheet.absoluteFill, backgroundColor: COLOR.background[50] },
});
