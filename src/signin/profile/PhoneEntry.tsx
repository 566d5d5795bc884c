import { StyleSheet, View } from 'react-native';

import { I18Text, MainButton } from '@/ui';

import { BackBar } from '../BackBar';
import { PhoneField } from '../phone-code/PhoneField';
import { usePhoneNumber } from '../phone-code/usePhoneNumber';
import { SHORTEST_NUMBER } from '../sign-up/rules';
import { askToSignOut } from './askToSignOut';

interface PhoneEntryProps {
  isBusy: boolean;
  onNext: (phoneCode: string, phone: string) => void;
}

export function PhoneEntry({ isBusy, onNext }: PhoneEntryProps) {
  const { phone, phoneCode, setPhone, setPhoneCode } = usePhoneNumber('common.ok');
  const isComplete = phone.length >= SHORTEST_NUMBER;
  const submit = () => isComplete && onNext(phoneCode, phone);
  return (
    <View style={styles.form}>
      <BackBar onBack={() => askToSignOut('Login')} />
      <I18Text tx="auth.enterParentPhoneLabel" preset="heading" size="lg" role="heading" align="center" />
      <PhoneField
        value={phone}
        onChangeText={setPhone}
        code={phoneCode}
        onPickCode={setPhoneCode}
        onSubmitEditing={submit}
      />
      <MainButton tx="common.continue" look="blue" disabled={!isComplete} isLoading={isBusy} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
});
