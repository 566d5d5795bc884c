import { useState } from 'react';

import { useAllCountries } from '@/core/store/accessors';
import { useAppSelector } from '@/core/store/store';
import { device } from '@/platform/device';

import { defaultPhoneCode, HOME_CODE } from './countries';

/** The code beside a phone field: what the learner picked, else what another form left, else the device's region. */
export function usePhoneCode(): [code: string, pick: (code: string) => void] {
  const left = useAppSelector((state) => state.AUTH.phoneCode);
  const regional = defaultPhoneCode(useAllCountries(), device.region);
  const [initial] = useState(left);
  const [picked, setPicked] = useState<string>();
  return [picked || initial || regional || HOME_CODE, setPicked];
}
