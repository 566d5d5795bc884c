import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { I18Text, MainButton, PasswordField, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { INK } from '@/ui/theme';

import { EmailField } from '../EmailField';
import { linkLine } from '../formPage';
import { PhoneField } from '../phone-code/PhoneField';
import { LoginWithSocialView } from '../social/LoginWithSocialView';
import { ModalNotifiesPasswordUpdate } from './ModalNotifiesPasswordUpdate';
import { useLoginForm } from './useLoginForm';

interface LoginFormProps {
  isPhoneType: boolean;
  isGlobalUser: boolean;
}

/** The sign-up form may stand below; then this one leads back to it instead of opening a second. */
function openSignUp(isPhone: boolean, isGlobalUser: boolean): void {
  if ($router.isMounted('SignUp')) $router.pop();
  else $router.push('SignUp', { type: isPhone ? 'phone' : 'email', isGlobalUser });
}

export function LoginForm({ isPhoneType, isGlobalUser }: LoginFormProps) {
  const { t } = useTranslation();
  const form = useLoginForm(isPhoneType);
  const submit = () => form.canLogin && form.login();

  return (
    <View style={styles.form}>
      {form.isPhone ? (
        <PhoneField
          key="phone"
          testID="login.phoneNumberInput"
          codeTestID="login.phoneCodeInput"
          value={form.phone}
          onChangeText={form.setPhone}
          code={form.phoneCode}
          onPickCode={form.setPhoneCode}
          autoComplete="username"
          onSubmitEditing={submit}
        />
      ) : (
        <EmailField
          key="email"
          value={form.email}
          onChangeText={form.setEmail}
          autoComplete="username"
          onSubmitEditing={submit}
        />
      )}
      <PasswordField
        testID="login.passwordInput"
        placeholderTx="auth.enterPassword"
        value={form.password}
        onChangeText={form.setPassword}
        autoComplete="current-password"
        onSubmitEditing={submit}
        error={form.hasHint ? t('changpass.invalid_password') : undefined}
        errorLines={2}
      />
      <MainButton
        testID="login.loginButton"
        tx="auth.login"
        look="blue"
        isLoading={form.isBusy}
        disabled={!form.canLogin}
        onPress={form.login}
      />
      <Touch role="link" style={styles.link} onPress={() => $router.push('ForgotPassword')}>
        <I18Text tx="auth.forgotPassword" color={INK.blue} weight="medium" />
      </Touch>
      <LoginWithSocialView isPhoneType={form.isPhone} isGlobalUser={isGlobalUser} onChangeType={form.changeType} />
      <View style={styles.space} />
      <MainButton tx="auth.signUp" look="quiet" onPress={() => openSignUp(form.isPhone, isGlobalUser)} />
      <ModalNotifiesPasswordUpdate ref={form.passwordSheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 2, gap: SPACE.blocks },
  link: { ...linkLine, alignSelf: 'center', borderRadius: 8, padding: 4 },
  space: { flexGrow: 1 },
});
