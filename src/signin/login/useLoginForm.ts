import { useEffect, useRef, useState } from 'react';

import { api } from '@/core/api';
import { messageOf } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { $alert, $toash } from '@/core/notices';
import { ActionAuth, checkSocialWithPhoneAction } from '@/core/store/authSlice';
import { fetchCountries } from '@/core/store/configSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { $t } from '@/i18n';

import { usePhoneCode } from '../phone-code/usePhoneCode';
import { SERVER_BUSY } from '../social/useLoginSocial';
import { startSession } from '../startSession';
import { isComplete, isPasswordLengthWrong, withoutCountryCode } from './rules';

const HINT_DELAY = 800;
const HOME_CODE = '+84';

/** What the learner typed, and what happens with it. Another form may have left the first values. */
export function useLoginForm(startsWithPhone: boolean) {
  const dispatch = useAppDispatch();
  const left = useAppSelector((state) => state.AUTH);
  const [isPhone, setPhoneMode] = useState(startsWithPhone);
  const [phone, setPhone] = useState(left.phoneNumber ?? '');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState(left.password ?? '');
  const [phoneCode, setPhoneCode] = usePhoneCode();
  const [isBusy, setBusy] = useState(false);
  const isPending = useRef(false);

  useEffect(() => {
    void dispatch(fetchCountries());
    return () => void dispatch(ActionAuth.clearAuthUpdatePassword());
  }, [dispatch]);

  useEffect(() => {
    const rest = withoutCountryCode(phone);
    if (rest === undefined) return;
    const correct = () => {
      setPhoneCode(HOME_CODE);
      setPhone(rest);
    };
    $alert.show(`+84 ${phone}`, $t('common.phoneWarning'), [
      { text: $t('common.actionAgree'), style: 'cancel' },
      { text: $t('vocabulary.action_retry'), style: 'destructive', onPress: correct },
    ]);
    // Only a change of the number asks.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [phone]);

  /** The number belongs to an account without a password. */
  async function offerPassword(message: string): Promise<void> {
    const entered = { phoneNumber: phone, phoneCode };
    await dispatch(checkSocialWithPhoneAction({ email_phone: phone, phone_code: phoneCode })).unwrap();
    dispatch(ActionAuth.updatePhoneNumber(entered));
    $alert.show('', message);
  }

  async function login(): Promise<void> {
    if (isPending.current) return;
    isPending.current = true;
    setBusy(true);
    try {
      const reply = await api.auth
        .login({ email_phone: isPhone ? phone : email, password, phone_code: phoneCode })
        .finally(() => {
          isPending.current = false;
          setBusy(false);
        });
      if (reply.error_code === ERROR_CODE.AUTH_REQUEST_SOCIAL_WITH_SAME_PHONE) {
        await offerPassword(reply.message ?? '').catch(() => undefined);
      } else if (reply.data?.token) await startSession(reply.data.token);
      else $toash.show({ type: 'error', text1: SERVER_BUSY });
    } catch (error) {
      $alert.show('', messageOf(error));
    }
  }

  return {
    isPhone,
    phone,
    email,
    password,
    phoneCode,
    isBusy,
    hasHint: useSettled(isPasswordLengthWrong(password), password),
    canLogin: isComplete({ isPhone, phone, email, password }),
    setPhone: (text: string) => setPhone(text.trim()),
    setEmail: (text: string) => setEmail(text.trim()),
    setPassword,
    setPhoneCode,
    changeType: () => {
      setPhoneMode(!isPhone);
      setPassword('');
    },
    login,
  };
}

/** The value as it was when the learner last paused. */
function useSettled<T>(value: T, typed: string): T | undefined {
  const [settled, setSettled] = useState<T>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), HINT_DELAY);
    return () => clearTimeout(timer);
  }, [value, typed]);
  return settled;
}
