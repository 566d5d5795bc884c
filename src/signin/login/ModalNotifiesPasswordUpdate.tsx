import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { AuthSocialType } from '@/core/model/enums';
import { useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { BottomSheet, type BottomSheetRef, I18Text, MainButton, useSheet } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { useLoginSocial } from '../social/useLoginSocial';

const ACCOUNTS = {
  [AuthSocialType.APPLE]: { name: 'Apple', icon: 'gtApple', testID: 'auth.appleSocialButton', provider: 'apple' },
  [AuthSocialType.GOOGLE]: { name: 'Google', icon: 'google2', testID: 'auth.googleSocialButton', provider: 'google' },
  [AuthSocialType.FACEBOOK]: {
    name: 'Facebook',
    icon: 'gtFacebook',
    testID: 'auth.facebookSocialButton',
    provider: 'fb',
  },
} as const;

/** Two ways on for somebody whose account was made with a social one and has no password. */
export function ModalNotifiesPasswordUpdate({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t } = useTranslation();
  const sheet = useSheet(ref);
  const { type, phoneNumber: phone } = useAppSelector(({ AUTH }) => AUTH);
  const { loadingType, onLogin } = useLoginSocial();
  const account = type ? ACCOUNTS[type] : undefined;
  const social = account?.name ?? '';
  const createPassword = () => {
    sheet.current?.dismiss();
    $router.navigate('CreatePassword');
  };
  return (
    <BottomSheet ref={sheet} hasHandle={false} label={t('auth.confimCreatePassword')}>
      <View style={styles.content}>
        <I18Text tx="auth.popupUpdatePasswordForSocail" txOptions={{ social, phone }} weight="medium" align="center" />
        <I18Text tx="auth.confimCreatePassword" testID="auth.textConfimCreatePassword" align="center" />
        <MainButton tx="auth.createNewPassword" testID="auth.createNewPassword" onPress={createPassword} />
        {account && (
          <MainButton
            label={t('auth.loginWithSocial', { social })}
            icon={account.icon}
            testID={account.testID}
            look="white"
            style={styles.outlined}
            isLoading={loadingType === account.provider}
            onPress={() => void onLogin(account.provider)}
          />
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.blocks, padding: SPACE.dialog },
  outlined: { borderWidth: 1, borderColor: COLOR.gray[300] },
});
