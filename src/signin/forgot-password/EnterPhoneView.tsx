import { useState } from 'react';

import { I18Text, MainButton } from '@/ui';

import { PhoneField } from '../phone-code/PhoneField';
import { usePhoneCode } from '../phone-code/usePhoneCode';
import { SHORTEST_NUMBER } from '../sign-up/rules';

interface EnterPhoneViewProps {
  isBusy: boolean;
  onNext: (phoneCode: string, phone: string) => void;
}

/** Asks for the number of the account whose password is forgotten. */
export function EnterPhoneView({ isBusy, onNext }: EnterPhoneViewProps) {
  const [phone, setPhone] = useState('');
  const [phoneCode, setPhoneCode] = usePhoneCode();
  const isComplete = phone.length >= SHORTEST_NUMBER;
  const submit = () => isComplete && onNext(phoneCode, phone);
  return (
    <>
      <I18Text tx="forgot_password.forgot_password_title" preset="heading" size="lg" role="heading" align="center" />
      <PhoneField
        value={phone}
        onChangeText={setPhone}
        code={phoneCode}
        onPickCode={setPhoneCode}
        onSubmitEditing={submit}
      />
      <MainButton
        tx="forgot_password.verify_otp_send"
        look="blue"
        isLoading={isBusy}
        disabled={!isComplete}
        onPress={submit}
      />
    </>
  );
}
