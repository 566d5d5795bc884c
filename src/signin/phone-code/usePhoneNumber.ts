import { useEffect, useState } from 'react';

import { $alert } from '@/core/notices';
import { useAllCountries } from '@/core/store/accessors';
import { fetchCountries } from '@/core/store/configSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { $t, type TranslationKey } from '@/i18n';
import { device } from '@/platform/device';

import { defaultPhoneCode, HOME_CODE } from './countries';
import { withoutCountryCode } from './withoutCountryCode';

/** The code beside a phone field: what the learner picked, else what another form left, else the device's region. */
function usePhoneCode() {
  const left = useAppSelector((state) => state.AUTH.phoneCode);
  const regional = defaultPhoneCode(useAllCountries(), device.region);
  const [initial] = useState(left);
  const [picked, setPicked] = useState<string>();
  return [picked || initial || regional || HOME_CODE, setPicked] as const;
}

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
