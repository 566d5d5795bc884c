import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { $toash } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { $t, useTranslation } from '@/i18n';
import { doUpdateIfAvailableWithNoti } from '@/shell/updates';
import { Divider, MainButton } from '@/ui';
import { column } from '@/ui/layout/column';
import { INK } from '@/ui/theme';

import { DeleteModal } from '../logout/DeleteModal';
import { useLogout } from '../logout/useLogout';
import { Card } from '../rows/Card';
import { SettingItemView } from '../rows/SettingItemView';

function checkForUpdate(): Promise<boolean> {
  $toash.show({ type: 'update', text1: 'Tavo', text2: `${$t('profile.check_for_update')}...` });
  return doUpdateIfAvailableWithNoti({ throwUpdateErrors: true });
}

/** The app itself, and the ways out of it. */
export function OtherSettingsCard() {
  const { t } = useTranslation();
  const logout = useLogout();
  const check = useTask(checkForUpdate);
  const [isDeleting, setDeleting] = useState(false);
  return (
    <>
      <Card>
        <SettingItemView
          iconName="settings"
          title={t('profile.check_for_update')}
          isLoading={check.isBusy}
          onPress={() => void check.run()}
        />
        <Divider />
        <SettingItemView
          iconName="warning"
          title={t('profile.setting.delete_account')}
          color={INK.red}
          weight="bold"
          onPress={() => setDeleting(true)}
        />
      </Card>
      <MainButton tx="profile.setting.menu_logout" look="white" onPress={logout} style={styles.wayOut} />
      <DeleteModal isVisible={isDeleting} onClose={() => setDeleting(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  wayOut: column,
});
