import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { MainButton, Screen } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { DeleteModal } from '../logout/DeleteModal';
import { useLogout } from '../logout/useLogout';
import { Card } from '../rows/Card';
import { SettingItemView } from '../rows/SettingItemView';

/** What the learner decides about the app, and the ways out of it. */
export default function SettingScreen() {
  const { t } = useTranslation();
  const logout = useLogout();
  const [isDeleting, setDeleting] = useState(false);
  return (
    <Screen preset="scroll" backgroundColor={COLOR.background[500]} contentContainerStyle={styles.page}>
      <Card>
        <SettingItemView
          iconName="warning"
          title={t('profile.setting.delete_account')}
          color={INK.red}
          weight="bold"
          onPress={() => setDeleting(true)}
        />
      </Card>
      <MainButton tx="profile.setting.menu_logout" look="quiet" onPress={logout} style={styles.wayOut} />
      <DeleteModal isVisible={isDeleting} onClose={() => setDeleting(false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingBottom: 32 },
  wayOut: { width: '100%', maxWidth: 640, alignSelf: 'center' },
});
