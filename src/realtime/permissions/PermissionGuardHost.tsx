import { useEffect } from 'react';

import { $notifier } from '@/core/notices';
import { useStateOf } from '@/core/State';
import { $t } from '@/i18n';
import { appState } from '@/platform/appState';
import { permissions } from '@/platform/permissions';

import type { PermissionGuard } from './PermissionGuard';
import { PermissionGuardView } from './PermissionGuardView';

/** Stands once, above the app. */
export function PermissionGuardHost({ guard }: { guard: PermissionGuard }) {
  const { microphone, camera, notifications } = useStateOf(guard.refused);

  useEffect(
    () =>
      appState.listen((isActive) => {
        if (isActive) void guard.lookAgain();
      }),
    [guard],
  );

  const goToSettings = async () => {
    if (permissions.openSettings) return permissions.openSettings();
    // No page can open a browser's settings: the learner changes them by hand and presses again.
    await guard.lookAgain();
    const refused = guard.refused.get();
    if (refused.microphone || refused.camera)
      $notifier.alert($t('common.permissionDenied'), $t('common.permissionDesCamMic'));
    else if (refused.notifications) $notifier.alert($t('common.permissionDenied'));
  };
  return (
    <>
      <PermissionGuardView
        show={microphone}
        title="permissions.microRequired"
        description="permissions.microRequiredDesc"
        onPress={() => void goToSettings()}
        onDismiss={() => guard.dismiss('microphone')}
      />
      <PermissionGuardView
        show={camera}
        title="permission.allowCamera"
        description="permissions.microRequiredDesc"
        onPress={() => void goToSettings()}
        onDismiss={() => guard.dismiss('camera')}
      />
      <PermissionGuardView
        show={notifications}
        title="permissions.notificationRequired"
        description="permissions.notificationRequiredDesc"
        onPress={() => void goToSettings()}
        onDismiss={() => guard.dismiss('notifications')}
      />
    </>
  );
}
