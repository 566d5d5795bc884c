import { useEffect, useState } from 'react';

import { $alert } from '@/core/notices';
import { fetchCountries } from '@/core/store/configSlice';
import { useAppDispatch } from '@/core/store/store';
import { $t, type TranslationKey } from '@/i18n';

import { HOME_CODE } from './countries';
import { usePhoneCode } from './usePhoneCode';
import { withoutCountryCode } from './withoutCountryCode';

/** A phone number being typed. Whoever types the country's code into the number as well is asked about it. */
export function usePhoneNumber(agreeTx: TranslationKey, start = '') {
  const dispatch = useAppDispatch();
  const [phone, setPhone] = useState(start);
  const [phoneCode, setPhoneCode] = usePhoneCode();

  useEffect(() => void dispatch(fetchCountries()), [dispatch]);

  useEffect(() => {
    const rest = withoutCountryCode(phone);
    if (rest === undefined) return;
    const correct = () => {
      setPhoneCode(HOME_CODE);
      setPhone(rest);
    };
    $alert.show(`+84 ${phone}`, $t('common.phoneWarning'), [
      { text: $t(agreeTx), style: 'cancel' },
      { text: $t('vocabulary.action_retry'), style: 'destructive', onPress: correct },
    ]);
    // Only a change of the number asks.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [phone]);

  return { phone, phoneCode, setPhone, setPhoneCode };
}
