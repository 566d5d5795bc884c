import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { api } from '@/core/api';
import { messageOf } from '@/core/http';
import { $toash } from '@/core/notices';
import { write } from '@/core/write';
import { $router } from '@/shell/router';

import { CodeStep } from '../code/CodeStep';
import { internationalNumber } from '../code/internationalNumber';
import { useCodeCheck } from '../code/useCodeCheck';
import { PhoneEntry } from '../phone-code/PhoneEntry';
import { StepPage } from '../StepPage';
import { ErrorForgotModal } from './ErrorForgotModal';

const verify = write(api.auth.verifyForgotPass, 'repeat');

/** Whoever has the phone of an account may give it a new password. */
export default function ForgotPasswordScreen() {
  const page = useNavigation();
  const [problem, setProblem] = useState('');
  const check = useCodeCheck({
    countsAtOnce: true,
    tell: (error) => setProblem(messageOf(error)),
    again: ({ phone }) => api.auth.forgotPassword(phone),
    async confirm(proof) {
      const { data } = await verify(proof);
      if (!page.isFocused()) return;
      if (data) $router.navigate('ResetPassword', data);
      else $toash.show({ type: 'error', text1: 'FORGOT: Server busy!!, please try again later.' });
    },
  });
  const ask = (phoneCode: string, typed: string) => {
    const phone = internationalNumber(phoneCode, typed);
    void check.ask(phone, () => api.auth.forgotPassword(phone));
  };

  return (
    <StepPage>
      {check.sent ? (
        <CodeStep check={check} />
      ) : (
        <PhoneEntry
          titleTx="forgot_password.forgot_password_title"
          icon="tavoLock"
          buttonTx="forgot_password.verify_otp_send"
          isBusy={check.isAsking}
          onNext={ask}
        />
      )}
      <ErrorForgotModal visible={problem !== ''} title={problem} onClose={() => setProblem('')} />
    </StepPage>
  );
}
