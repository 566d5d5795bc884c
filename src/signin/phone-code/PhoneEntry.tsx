import type { TranslationKey } from '@/i18n';
import { type IconName, MainButton } from '@/ui';

import { FormHead } from '../FormHead';
import { SHORTEST_NUMBER } from '../sign-up/rules';
import { PhoneField } from './PhoneField';
import { usePhoneNumber } from './usePhoneNumber';

interface PhoneEntryProps {
  titleTx: TranslationKey;
  icon: IconName;
  buttonTx: TranslationKey;
  isBusy: boolean;
  onNext: (phoneCode: string, phone: string) => void;
}

/** Asks for the number to which a code is to go. */
export function PhoneEntry({ titleTx, icon, buttonTx, isBusy, onNext }: PhoneEntryProps) {
  const { phone, phoneCode, setPhone, setPhoneCode } = usePhoneNumber('common.ok');
  const isComplete = phone.length >= SHORTEST_NUMBER;
  const submit = () => isComplete && onNext(phoneCode, phone);
  return (
    <>
      <FormHead tx={titleTx} icon={icon} />
      <PhoneField
        value={phone}
        onChangeText={setPhone}
        code={phoneCode}
        onPickCode={setPhoneCode}
        onSubmitEditing={submit}
      />
      <MainButton tx={buttonTx} look="blue" disabled={!isComplete} isLoading={isBusy} onPress={submit} />
    </>
  );
}
