import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { api } from '@/core/api';
import { accepted, expectSuccess, messageOf } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { $alert, $toash } from '@/core/notices';
import { ActionAuth } from '@/core/store/authSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { useTask } from '@/core/useTask';
import type { BottomSheetRef } from '@/ui';

import { usePhoneNumber } from '../phone-code/usePhoneNumber';
import { refusalText } from '../refusalText';
import { startSession } from '../startSession';
import { tellBriefly } from '../tellBriefly';
import { usePasswordHint } from '../usePasswordHint';
import { isComplete } from './rules';

const HINTS_AFTER_MS = 800;

/** What the learner typed, and what happens with it. Another form may have left the first values. */
export function useLoginForm(startsWithPhone: boolean) {
  const dispatch = useAppDispatch();
  const left = useAppSelector((state) => state.AUTH);
  const [isPhone, setPhoneMode] = useState(startsWithPhone);
  const { phone, phoneCode, setPhone, setPhoneCode } = usePhoneNumber('common.actionAgree', left.phoneNumber);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState(left.password ?? '');
  const passwordSheet = useRef<BottomSheetRef>(null);

  useEffect(() => () => void dispatch(ActionAuth.clearAuthUpdatePassword()), [dispatch]);

  /** The number belongs to an account without a password. */
  async function offerPassword(): Promise<void> {
    const fields = { email_phone: phone, phone_code: phoneCode };
    const { data } = expectSuccess(await api.auth.authSocialWithPhone(fields));
    // The learner may have left.
    if (!passwordSheet.current) return;
    dispatch(ActionAuth.updateAccount({ phoneNumber: phone, phoneCode, type: data?.type, userId: data?.id }));
    Keyboard.dismiss();
    passwordSheet.current.present();
  }

  const login = useTask(
    () =>
      startSession(async () => {
        const reply = await api.auth.login({ email_phone: isPhone ? phone : email, password, phone_code: phoneCode });
        if (reply.error_code === ERROR_CODE.AUTH_REQUEST_SOCIAL_WITH_SAME_PHONE) {
          await offerPassword().catch(tellBriefly);
          return undefined;
        }
        const tokens = accepted(reply)?.token;
        if (!tokens) $toash.show({ type: 'error', text1: refusalText(reply) });
        return tokens;
      }),
    (error) => $alert.show('', messageOf(error)),
  );

  return {
    isPhone,
    phone,
    email,
    password,
    phoneCode,
    passwordSheet,
    isBusy: login.isBusy,
    hasHint: usePasswordHint(password, HINTS_AFTER_MS),
    canLogin: isComplete({ isPhone, phone, email, password }),
    setPhone,
    setEmail: (text: string) => setEmail(text.trim()),
    setPassword,
    setPhoneCode,
    changeType: () => {
      setPhoneMode(!isPhone);
      setPassword('');
    },
    login: () => void login.run(),
  };
}
