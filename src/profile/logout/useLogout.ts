import { useTranslation } from '@/i18n';
import { signOut } from '@/shell/session/signOut';
import { useActionSheet } from '@/ui';

const LOG_OUT = 2;

/** Asks, then signs out. */
export function useLogout(): () => void {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();

  return () =>
    showActionSheetWithOptions(
      {
        options: [
          t('profile.setting.logout_confirm'),
          t('profile.setting.action_cancel'),
          t('profile.setting.menu_logout'),
        ],
        descriptionIndex: 0,
        cancelButtonIndex: 1,
        destructiveButtonIndex: LOG_OUT,
      },
      (choice) => {
        if (choice === LOG_OUT) void signOut('Splasher');
      },
    );
}
