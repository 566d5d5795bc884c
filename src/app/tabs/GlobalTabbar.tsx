import { StyleSheet, View } from 'react-native';

import { UserInformationRequire } from '@/core/model/enums';
import { useAppSelector } from '@/core/store/store';
import { GlobalTooltipProvider, SetUpTrialLessonProvider } from '@/newlearner';
import { TrackingProvider } from '@/shell/tracking/TrackingProvider';
import { COLOR } from '@/ui/theme';

import { RegisterInfoPackage, SetUpTrialLesson } from '../routes/screens';
import { RenderTabBar } from './RenderTabBar';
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
  useTabRoot({ asksForPermissions: true });
  useWayOut(hasToTell || isSetUpDue);
  if (hasToTell || isSetUpDue) {
    return (
      <View style={styles.steps}>
        {hasToTell ? (
          <RegisterInfoPackage />
        ) : (
          <SetUpTrialLessonProvider>
            <SetUpTrialLesson />
          </SetUpTrialLessonProvider>
        )}
      </View>
    );
  }
  return (
    <GlobalTooltipProvider>
      <RenderTabBar />
      <TrackingProvider />
    </GlobalTooltipProvider>
  );
}

const styles = StyleSheet.create({
  /** One page rises where the last one stood. */
  steps: { flex: 1, backgroundColor: COLOR.background[50] },
});
