import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { ActivityButton, I18Text, Icon, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { DeleteModal } from './logout/DeleteModal';
import { useLogout } from './logout/useLogout';

/** Who is signed in, and the ways out. */
export default function ProfileHome() {
  const user = useUserInfo();
  const logout = useLogout();
  const [isDeleting, setDeleting] = useState(false);
  return (
    <Screen preset="auto" contentContainerStyle={styles.page}>
      <View style={styles.who}>
        <Icon icon="avatarDefault" size={96} />
        <I18Text text={user?.name ?? ''} size="lg" weight="medium" align="center" role="heading" />
        <I18Text text={user?.email ?? user?.phone ?? ''} color={COLOR.gray[500]} align="center" />
      </View>
      <ActivityButton
        tx="profile.setting.menu_logout"
        weight="medium"
        color={COLOR.white}
        backgroundColor={COLOR.primary[500]}
        style={styles.button}
        onPress={logout}
      />
      <ActivityButton
        tx="delete.delete"
        color={COLOR.red[600]}
        style={styles.button}
        onPress={() => setDeleting(true)}
      />
      <DeleteModal isVisible={isDeleting} onClose={() => setDeleting(false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  who: { alignItems: 'center', gap: 8, marginBottom: 24 },
  button: { width: '100%', maxWidth: 400, height: 50, borderRadius: 25 },
});
