/*
 * A bottom sheet that asks whether to log out. The page that owns the ref opens it; the two rows
 * inside both close it, and the upper one starts the logout first. Nothing is handed back to the
 * page.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppDispatch } from '@/core/store/store';
import { logoutAction } from '@/core/store/userSlice';
import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, I18Text, Touch, useSheet } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/** The same question as a sheet, for pages that keep one of their own. */
export function LogoutModal({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The handlers below need the sheet as well as the page that passed the ref, so both go through
  // this one. While no sheet is mounted, dismiss does nothing.
  const sheet = useSheet(ref);
  const dismiss = () => sheet.current?.dismiss();

  const logout = () => {
    // Not waited for: the sheet closes at once, however long the logout takes.
    void dispatch(logoutAction());
    dismiss();
  };
  return (
    <BottomSheet ref={sheet} height={[0.3, 0.35]} opensAt={1} label={t('profile.setting.logout_confirm')}>
      <View style={styles.rows}>
        <I18Text tx="profile.setting.logout_confirm" color={INK.gray} />
        <Touch role="button" style={styles.row} onPress={logout}>
          <I18Text tx="profile.setting.menu_logout" size={20} color={INK.red} />
        </Touch>
        <Touch role="button" style={styles.row} onPress={dismiss}>
          <I18Text tx="profile.setting.action_cancel" size={20} color={INK.blue} />
        </Touch>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  rows: { alignItems: 'center', paddingTop: 8 },
  row: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginTop: 16,
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: COLOR.gray[200],
  },
});
