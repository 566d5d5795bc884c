import { StyleSheet, View } from 'react-native';

import { UserInformationRequire } from '@/core/model/enums';
import { useAppSelector } from '@/core/store/store';
import { SetUpTrialLessonProvider } from '@/newlearner';
import { TrackingProvider } from '@/shell/tracking/TrackingProvider';
import { TapShield } from '@/ui/guard';
import { outOfReach } from '@/ui/motion/outOfReach';
import { COLOR } from '@/ui/theme';
import { WalkthroughProvider } from '@/ui/walkthrough';

import { RegisterInfoPackage, SetUpTrialLesson } from '../routes/screens';
import { RenderTabBar } from './RenderTabBar';
import { useStartingBlocks } from './useStartingBlocks';
import { useTabRoot } from './useTabRoot';
import { useWayOut } from './useWayOut';

/** The newcomers' questions can't prove a phone number: once they are answered it alone doesn't bring them back. */
const useHasToTell = (): boolean =>
  useAppSelector(({ USER: { missingUserInfo = [], hasToldInfo } }) =>
    missingUserInfo.some((item) => !hasToldInfo || item !== UserInformationRequire.PHONE_VERIFICATION),
  );

/** The root of learners from abroad. Who is new tells about themselves and sets up a first lesson before all else. */
export function GlobalTabbar() {
  const hasToTell = useHasToTell();
  const isSetUpDue = useAppSelector(({ USER }) => USER.isTestTrail === true);
  const step = hasToTell ? 'register' : isSetUpDue ? 'setUp' : undefined;
  const areTabsEarly = useStartingBlocks(!step);
  useTabRoot({ asksForPermissions: true });
  useWayOut(step !== undefined);
  return (
    <>
      {step ? (
        <View style={styles.steps}>
          {step === 'register' ? (
            <RegisterInfoPackage />
          ) : (
            <SetUpTrialLessonProvider>
              <SetUpTrialLesson />
            </SetUpTrialLessonProvider>
          )}
        </View>
      ) : (
        <WalkthroughProvider hint="START">
          <View {...outOfReach(areTabsEarly)} style={[styles.tabs, areTabsEarly && styles.unseen]}>
            <RenderTabBar />
          </View>
          <TrackingProvider />
        </WalkthroughProvider>
      )}
      {/* Each step's last button lies over something of what comes next. */}
      <TapShield of={step} isUnderFinger />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  unseen: { opacity: 0 },
  /** One page rises where the last one stood. */
  steps: { flex: 1, backgroundColor: COLOR.background[50] },
});
