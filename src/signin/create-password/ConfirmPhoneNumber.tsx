import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { api } from '@/core/api';
import { ApiError } from '@/core/http';
import { ActionAuth } from '@/core/store/authSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { validatePhoneNumber } from '@/core/text';
import { useTask } from '@/core/useTask';
import { write } from '@/core/write';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { I18TextMarkdown, Icon, MainButton, TextField } from '@/ui';
import { INK } from '@/ui/theme';

import { internationalNumber, withoutZero } from '../code/internationalNumber';
import { sentCode } from '../code/sentCode';
import { FormHead } from '../FormHead';
import { StepPage } from '../StepPage';
import { tellBriefly } from '../tellBriefly';

const requestCode = write(api.auth.authRequestCreatePassword, 'tell');

/** With any other answer no code is on its way. */
const CODE_IS_SENT = ['verify_phone_otp', 'verify_phone_firebase'];

/** Shows where the code will go before it is sent. */
export default function ConfirmPhoneNumber() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const page = useNavigation();
  const { phoneNumber = '', phoneCode = '', password = '', userId = -1 } = useAppSelector(({ AUTH }) => AUTH);
  const [phone] = useState(`0${withoutZero(phoneNumber)}`);
  const isValid = validatePhoneNumber(phone);

  const { isBusy, run } = useTask(async () => {
    const account = { phone_code: phoneCode, email_phone: phone, password, user_id: userId };
    const reply = await requestCode(account);
    if (!CODE_IS_SENT.includes(reply.data?.next_action ?? '')) throw new ApiError('');
    const { requestId, handle } = await sentCode(reply, internationalNumber(phoneCode, phone));
    if (!page.isFocused()) return;
    dispatch(ActionAuth.updateCode({ requestId, verificationId: handle }));
    $router.navigate('ConfirmOTPScreen');
  }, tellBriefly);

  return (
    <StepPage>
      <FormHead tx="auth.confirmPhoneLabel" icon="tavoTalk" />
      <TextField
        placeholderTx="auth.enterPhone"
        value={phone}
        editable={false}
        left={<Icon icon="gtPhone" size={20} color={INK.gray} />}
        error={isValid ? undefined : t('auth.validatePhoneNumber')}
      />
      <MainButton tx="common.continue" look="blue" isLoading={isBusy} disabled={!isValid} onPress={() => void run()} />
      <I18TextMarkdown tx="common.privacy" align="center" colors={{ body: INK.gray }} sizes={{ body: 'xs' }} />
    </StepPage>
  );
}
