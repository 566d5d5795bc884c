import { StyleSheet, View } from 'react-native';

import { SetUpTrialLessonProvider } from '@/newlearner';
import { TrackingProviderVN } from '@/shell/tracking/TrackingProviderVN';
import { outOfReach } from '@/ui/motion/outOfReach';

import { RegisterInfoVNPackage, SetUpTrialVNLesson } from '../routes/screens';
import { RenderTabBar } from './RenderTabBar';
import { useNewcomerSteps } from './useNewcomerSteps';
import { useTabRoot } from './useTabRoot';

/** The root of learners in Vietnam who are getting started. What they still have to tell or to choose lies over the tabs. */
export function FlowTrialVietNamView() {
  const { step, trial } = useNewcomerSteps();
  useTabRoot({ asksForPermissions: true });
  return (
    <>
      <View {...outOfReach(step !== undefined)} style={styles.tabs}>
        <RenderTabBar />
      </View>
      {step && (
        <View style={StyleSheet.absoluteFill}>
          {step === 'register' ? (
            <RegisterInfoVNPackage />
          ) : (
            <SetUpTrialLessonProvider>
              <SetUpTrialVNLesson info={trial} />
            </SetUpTrialLessonProvider>
          )}
        </View>
      )}
      <TrackingProviderVN />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
});
