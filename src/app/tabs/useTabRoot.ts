import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { usePopup, usePushNotification } from '@/realtime';
import { requestAppPermissionsNeeded } from '@/realtime/permissions/requestAppPermissionsNeeded';

/** Every tab root registers for pushes and lets waiting popups come when the learner is back at the tabs. */
export function useTabRoot({ asksForPermissions }: { asksForPermissions: boolean }): void {
  const { startIfNeed } = usePopup();
  const { registerToken } = usePushNotification();

  useFocusEffect(useCallback(() => startIfNeed(), [startIfNeed]));
  useEffect(() => {
    void registerToken();
    // A browser asks by itself, at the moment when a permission is needed.
    if (asksForPermissions && device.platform !== 'web') {
      requestAppPermissionsNeeded(permissions).catch(() => undefined);
    }
    // Once for each tab root.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
