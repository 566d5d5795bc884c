import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';
import { $router, onPageChange } from '@/shell/router';
import { AModal, FailureView } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { lazyView } from '@/ui/lazyView';

import { profileSteps } from './profileSteps';

/** Few learners ever see it: whoever has told everything doesn't wait for it either. */
const ProfilePage = lazyView(() => import('./ProfilePage'), { Failed: FailureView });

/** Asks a learner from Vietnam for what is still missing in the profile, over every screen but that of a lesson. */
export function ParentInfoProvider() {
  const { id, phone, name, audience_type, gender } = useUserInfo() ?? {};
  const step = useStateOf(profileSteps.step);
  // A call that comes in the middle of it is answered first.
  const isInLesson = useSyncExternalStore(onPageChange, $router.canExitApp, $router.canExitApp);
  const { maxWidth, maxHeight, screenWidth, screenHeight } = useMaxDimensions();

  useEffect(() => {
    profileSteps.next().catch(() => undefined);
  }, [id, phone, name, audience_type, gender]);

  const isWhole = !isTablet || step === 'success';
  const size = isWhole ? { width: screenWidth, height: screenHeight } : { width: maxWidth, height: maxHeight };
  return (
    <AModal
      isShow={step !== undefined && !isInLesson}
      contentKey={step}
      position={isTablet ? 'center' : 'bottom'}
      ignorePadding={isWhole}
    >
      {step && (
        <View style={[styles.page, size]}>
          <ProfilePage step={step} />
        </View>
      )}
    </AModal>
  );
}

const styles = StyleSheet.create({
  // A keyboard takes some of its height.
  page: { flexShrink: 1 },
});
