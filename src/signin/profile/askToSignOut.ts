import { $alert } from '@/core/notices';
import { $t } from '@/i18n';
import { signOut } from '@/shell/session/signOut';

/** The only way back from a question that must be answered. */
export const askToSignOut = (leadsTo: Parameters<typeof signOut>[0]): void =>
  $alert.show($t('auth.signOutConfirmTitle'), $t('auth.signOutConfirmMessage'), [
    { text: $t('common.cancel'), style: 'cancel' },
    { text: $t('auth.logout'), style: 'destructive', onPress: () => void signOut(leadsTo) },
  ]);
