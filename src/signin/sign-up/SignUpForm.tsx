import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { MainButton, PasswordField } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { EmailField } from '../EmailField';
import { linkLine } from '../formPage';
import { PhoneField } from '../phone-code/PhoneField';
import { usePhoneNumber } from '../phone-code/usePhoneNumber';
import { LoginWithSocialView } from '../social/LoginWithSocialView';
import { usePasswordHint } from '../usePasswordHint';
import { canContinue } from './rules';

const HINTS_AFTER_MS = 300;

export interface NewAccount {
  /** The number, or the address. */
  name: string;
  phoneCode: string;
  password: string;
}

interface SignUpFormProps {
  isPhoneType: boolean;
  isGlobalUser: boolean;
  isBusy: boolean;
  onContinue: (account: NewAccount) => void;
}

/** The login form may stand below; then this one leads back to it instead of opening a second. */
function openLogin(isPhoneType: boolean, isGlobalUser: boolean): void {
  if ($router.isMounted('Login')) $router.pop();
  else $router.push('Login', { isPhoneType, isGlobalUser });
}

export function SignUpForm({ isPhoneType, isGlobalUser, isBusy, onContinue }: SignUpFormProps) {
  const { t } = useTranslation();
  const { phone, phoneCode, setPhone, setPhoneCode } = usePhoneNumber('common.ok');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const hasHint = usePasswordHint(password, HINTS_AFTER_MS);
  const isComplete = canContinue({ isPhone: isPhoneType, phone, email, password });
  const submit = () => isComplete && onContinue({ name: isPhoneType ? phone : email, phoneCode, password });

  return (
    <View style={styles.form}>
      {isPhoneType ? (
        <PhoneField
          value={phone}
          onChangeText={setPhone}
          code={phoneCode}
          onPickCode={setPhoneCode}
          onSubmitEditing={submit}
        />
      ) : (
        <EmailField value={email} onChangeText={(text) => setEmail(text.trim())} onSubmitEditing={submit} />
      )}
      <PasswordField
        placeholderTx="auth.enterPassword"
        value={password}
        onChangeText={setPassword}
        autoComplete="new-password"
        onSubmitEditing={submit}
        error={hasHint ? t('changpass.invalid_password') : undefined}
        errorLines={2}
      />
      <MainButton tx="common.continue" look="blue" isLoading={isBusy} disabled={!isComplete} onPress={submit} />
      <LoginWithSocialView isPhoneType={isPhoneType} isGlobalUser={isGlobalUser} isInSignUp />
      <View style={linkLine} />
      <View style={styles.space} />
      <MainButton tx="auth.login" look="quiet" onPress={() => openLogin(isPhoneType, isGlobalUser)} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 2, gap: SPACE.blocks },
  space: { flexGrow: 1 },
});
