import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { $router, stackToLeave, useClosePage } from '@/shell/router';
import { MainButton } from '@/ui/button/MainButton';
import { FailureView } from '@/ui/screen/FailureView';

/** Closes the page that it is called on, if there is one below. A search and a lesson are left by their own buttons. */
function useWayBack(): (() => void) | undefined {
  const navigation = useNavigation();
  const { key } = useRoute();
  const close = useClosePage();
  const hasPageBelow = useNavigationState(() => stackToLeave(navigation, key) !== undefined);
  return hasPageBelow && !$router.canExitApp() ? close : undefined;
}

/** A page whose code could not be fetched. */
export function ScreenUnavailable(failure: ComponentProps<typeof FailureView>) {
  const goBack = useWayBack();
  return (
    <>
      <FailureView {...failure} />
      {goBack && <MainButton tx="common.back" look="quiet" onPress={goBack} style={styles.back} />}
    </>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: 'center', marginBottom: 32 },
});
